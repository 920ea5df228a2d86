/*
 * Carries one recommended app as plain data through SocialJson; its texts and links may be null.
 */
namespace Qel.Protocol;

/// <summary>A recommended app.</summary>
public class RecommendInfoModel
{
    public int id { get; set; }
    public string? title { get; set; }
    public string? description { get; set; }
    public string? url { get; set; }
    public string? appIcon { get; set; }
}
