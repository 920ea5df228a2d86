namespace Server;

/// <summary>How a player looks to the others, in the same record as the simulated ones of <see cref="Crowd"/>.</summary>
internal static class Faces
{
    public static ResponseVirtualCupPlayerModel Of(Services services, Player player) =>
        services.Fill(player, new ResponseVirtualCupPlayerModel
        {
            uid = player.Uid,
            userName = player.Profile.Name,
            avatar = player.Profile.Avatar,
            avatarFrame = "",
            UserIdentity = player.Profile.Identity,
            exper = player.Balance(BusiType.Exper),
        });

    /// <summary>None for a player whose account is gone.</summary>
    public static ResponseVirtualCupPlayerModel? Find(Services services, long uid) =>
        services.Accounts.Find(uid) is { Profile.Name.Length: > 0 } player ? Of(services, player) : null;
}
