namespace Qel.Brenlo;

/// <summary>The two lists of the player's invitations.</summary>
public enum MyInviteMenuEnum
{
    None = -1,
    TotalReward = 0,
    MyFriend = 1,
}
