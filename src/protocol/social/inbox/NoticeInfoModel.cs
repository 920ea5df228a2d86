/*
 * Carries one announcement through SocialJson; type says whether it shows as a notice or a
 * marquee.
 */
namespace Qel.Protocol;

/// <summary>An announcement in the inbox.</summary>
public class NoticeInfoModel
{
    public int id { get; set; }
    public NoticeType type { get; set; }
    /// <summary>
    /// Shares its enum with MessageDetailModel, but this class has no prize fields for Received to
    /// refer to.
    /// </summary>
    public UserMsgStatus status { get; set; }
    public string? description { get; set; } // the title
    public string? content { get; set; }
    public string? img { get; set; }
    public long createdAt { get; set; }
}
