namespace Server.Social;

/// <summary>Players who share in what the adverts earn: each night that passes while one is lucky brings him a dividend.</summary>
internal sealed class LuckyPlayers(Services services)
{
    private readonly Database database = services.Database;
    private readonly Clock clock = services.Clock;
    private readonly LevelsSettings settings = services.Settings.Get<LevelsSettings>();

    /// <summary>Makes a player lucky from now on.</summary>
    public void Grant(Player player, LuckyType type)
    {
        var end = type == LuckyType.PermanentLucky ? EndTime.Never : clock.Now + settings.LuckyDays * Clock.Day;
        if (StatusOf(player).Type == LuckyType.NoLucky)
            database.Run($"insert or replace into lucky values ({player.Uid}, {clock.Now}, {end}, {type}, {clock.Today})");
        else
            database.Run($"update lucky set endsAt = {end}, type = {type} where uid = {player.Uid}");
    }

    /// <summary>Whether he is lucky now, and until when.</summary>
    public (LuckyType Type, long EndsAt) StatusOf(Player player) =>
        database.One<(LuckyType, long)>($"select type, endsAt from lucky where uid = {player.Uid} and endsAt > {clock.Now}");

    /// <summary>Pays for all nights since he was last paid. Each of them is a piece of news.</summary>
    public void Pay(Player player)
    {
        if (database.All<(long, long)>($"select endsAt, paidDay from lucky where uid = {player.Uid}") is not [var (end, paidDay)])
            return;
        var nights = Math.Min(clock.Today, clock.DayOf(end)) - paidDay;
        if (nights <= 0)
            return;
        database.Run($"update lucky set paidDay = paidDay + {nights} where uid = {player.Uid}");
        player.Receive(Amount.Cents(nights * settings.DividendCents), "@Server_Dividend");
        for (var night = 0; night < nights; night++)
            services.News.Add(player, NewsKind.Dividend, clock.Today - night);
    }

    /// <summary>The dollars that last night brought him.</summary>
    public double Yesterday(Player player)
    {
        var midnight = clock.Midnight;
        var nights = database.One<int>(
            $"select count(*) from lucky where uid = {player.Uid} and becameAt < {midnight} and endsAt >= {midnight}");
        return nights * settings.DividendCents / 100.0;
    }

    /// <summary>The newest of them; simulated ones fill the list.</summary>
    public List<BecomeLuckyRecordModel> Newest(int count)
    {
        var real = database.All<(long Uid, string Name)>(
            $"select uid, name from lucky join accounts using (uid) where name != '' order by becameAt desc limit {count}");
        var others = Crowd.Gather(services, count - real.Count, services.Secret.Random($"lucky {clock.Today}"));
        return
        [
            .. real.Select(static player => new BecomeLuckyRecordModel { uid = player.Uid, userName = player.Name }),
            .. others.Select(static other => new BecomeLuckyRecordModel { uid = other.uid, userName = other.userName }),
        ];
    }
}
