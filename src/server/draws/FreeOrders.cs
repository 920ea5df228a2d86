namespace Server.Draws;

/// <summary>A free order pays for one unit. Each product that takes them gives a few a day, for videos and for coins.</summary>
internal sealed class FreeOrders(Services services, DrawsSettings settings)
{
    public const string Table = """
        create table drawFreeOrders (uid integer not null, productId integer not null, way integer not null, day integer not null,
            count integer not null, primary key (uid, productId, way)) without rowid
        """;

    /// <summary>Days were once counted from the year 1 here.</summary>
    public const string RenumberDays = "update drawFreeOrders set day = day - 719162 + (select ahead from days)";

    private long Today => services.Clock.Today;

    public int PerDay(Product product, GetFreeType way)
    {
        if (!product.TakesFreeOrders)
            return 0;
        return way == GetFreeType.VideoFree ? settings.FreeForVideos : settings.FreeForCoins;
    }

    public int TakenToday(Player player, Product product, GetFreeType way) => services.Database.One<int>($"""
        select count from drawFreeOrders where uid = {player.Uid} and productId = {product.Id} and way = {way} and day = {Today}
        """);

    /// <summary>Gives one, if today's are not used up.</summary>
    public void Give(Player player, Product product, GetFreeType way)
    {
        var taken = TakenToday(player, product, way);
        if (player.IsGuest || taken >= PerDay(product, way))
            throw new Refusal(player.IsGuest ? "@Server_NotForGuests" : "@Server_ComeBackTomorrow");
        if (way == GetFreeType.CoinBuyFree)
            player.Pay(Amount.Coins(settings.FreeOrderCoins), Orders.Reason);
        else
            services.Videos.Watched(player);
        services.Database.Run($"replace into drawFreeOrders values ({player.Uid}, {product.Id}, {way}, {Today}, {taken + 1})");
        player.Receive(new(BusiType.TreasureFree, 1), Orders.Reason);
    }
}
