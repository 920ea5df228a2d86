namespace Server;

/// <summary>Who a player is.</summary>
/// <param name="Renames">So often may he still choose another name.</param>
internal sealed record Profile(
    long Uid, LoginType Kind, string Name, string Avatar, Language Language, bool IsVip, long CreatedAt, int Renames)
{
    /// <summary>What his face is shown with.</summary>
    public UserIdentity Identity => IsVip ? UserIdentity.Vip : UserIdentity.General;
}
