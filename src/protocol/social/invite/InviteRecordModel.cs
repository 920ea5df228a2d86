/*
 * Describes one friend in InviteResponse.list, so it needs no SocialJson entry of its own: the
 * generator follows property types.
 */
namespace Qel.Protocol;

/// <summary>One invited friend.</summary>
public class InviteRecordModel
{
    public int id { get; set; }
    public long uid { get; set; }
    public string? username { get; set; }
    public long invitedUid { get; set; }
    public InvitedUserStatus status { get; set; }
    public int completedAt { get; set; } // 0 = not yet
    public int createdAt { get; set; }
    public int updatedAt { get; set; }
}
