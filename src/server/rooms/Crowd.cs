namespace Server;

/// <summary>Simulated players. They have no account, so their numbers lie below all real ones.</summary>
internal static class Crowd
{
    /// <summary>So many of them, all different; every third is a VIP.</summary>
    public static List<ResponseVirtualCupPlayerModel> Gather(Services services, int count, Random random)
    {
        var names = services.Settings.Get<CrowdSettings>().Names.ToArray();
        random.Shuffle(names);
        return [.. Enumerable.Range(1, count).Select(number => new ResponseVirtualCupPlayerModel
        {
            uid = number,
            userName = number <= names.Length ? names[number - 1] : $"{names[number % names.Length]}{number}",
            avatar = services.Url(Accounts.AvatarOf(number)),
            avatarFrame = "",
            UserIdentity = number % 3 == 0 ? UserIdentity.Vip : UserIdentity.General,
            exper = random.Next(5000),
            level = random.Next(1, 6),
        })];
    }
}
