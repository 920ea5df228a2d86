/*
 * Lets a player open one of two chests, for a video once a wait is over, for coins or for keys,
 * and pays the prize found in it. Draw is the main path: Pay checks and takes the cost, the new
 * counts are stored, a prize is chosen, paid and recorded, and Show builds the answer from the
 * stored state. Double later pays a recorded prize once more. Keys and coin openings are kept in
 * chests, waits in chestWaits and prizes in chestPrizes.
 */
using Qel.Protocol.Http;
using Server.Lottery;

namespace Server.Home;

/// <summary>The two chests of the home page. Their waits are times on the clock, so they go on while the game is closed.</summary>
internal sealed class ChestFeature(Services services) : Feature
{
    private const string Reason = "@HomeMenu_Chest";

    private readonly ChestSettings settings = services.Settings.Get<ChestSettings>();
    private readonly Database database = services.Database;
    private readonly Random random = services.Random("chest");
    /// <summary>
    /// Prizes set through the chest control, first in, first out. Draw uses these up before it
    /// picks at random, whichever player opens whichever chest.
    /// </summary>
    private readonly Queue<Amount> ordered = [];

    /// <summary>
    /// The order matters: the last script reads two columns that the first one creates, then drops
    /// them. That leaves chests with uid, keys, day and bought, the order on which the insert in
    /// Draw relies.
    /// </summary>
    public override IReadOnlyList<string> Tables =>
    [
        """
        create table chests (uid integer primary key, generalAt integer not null, specialAt integer not null, keys integer not null,
            day integer not null, bought integer not null)
        """,
        """
        create table chestPrizes (id integer primary key, uid integer not null, kind integer not null, number integer not null,
            isDoubled integer not null)
        """,
        // Before, the chests kept when they are free again, 4 and 24 hours after they were opened.
        """
        create table chestWaits (uid integer not null, box integer not null, openedAt integer not null, seenAt integer not null,
            primary key (uid, box)) without rowid;
        insert into chestWaits select uid, 1, generalAt - 14400, generalAt - 14400 from chests;
        insert into chestWaits select uid, 2, specialAt - 86400, specialAt - 86400 from chests;
        alter table chests drop column generalAt;
        alter table chests drop column specialAt
        """,
    ];

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetTreasureBoxLuckDrawInfoUrl, Describe);
        api.Get(RequestPaths.GetTreasureBoxLuckDrawUrl, Draw);
        api.Get(RequestPaths.GetTreasureBoxReceiveDoubleUrl, Double);
        api.CatchUp(NoteSetBack);
        api.Control("chest", "KIND NUMBER: what the next chest holds, such as coin 400 or pickFree 2", Order);
    }

    private void Order(string[] words)
    {
        if (words is not [var kind, var number])
            throw new ArgumentException("Name a kind and a number.");
        // Both words are parsed before anything is queued, so an unknown kind or a negative number
        // throws and leaves the queue as it was.
        var prize = new Amount(Enum.Parse<BusiType>(kind, true), uint.Parse(number));
        database.Do(() => ordered.Enqueue(prize));
    }

    /// <summary>
    /// Tests waits, keys and the daily limit just as Pay does, so the two must change together. The
    /// general chest reports time and coins apart; the special one has a single flag for either
    /// way.
    /// </summary>
    private TreasureBoxResponse Describe(Request request)
    {
        var chests = Of(request.Player);
        var now = services.Clock.Now;
        var generalAt = FreeAt(request.Player, BoxType.General);
        var specialAt = FreeAt(request.Player, BoxType.Special);
        return new()
        {
            ordinaryBox = new()
            {
                boxDescribe = request.Say("@Server_ChestTip", settings.Keys),
                canLuckDrawWithTime = now >= generalAt,
                canLuckDrawWithCoin = !IsMaxed(chests),
                nextLuckDrawTime = generalAt,
                coinMaxed = IsMaxed(chests),
                needCoin = settings.Price,
                hasCoin = request.Player.Coins,
            },
            specialBox = new()
            {
                boxDescribe = "",
                canLuckDraw = now >= specialAt || chests.Keys >= settings.Keys,
                hasKeyCount = chests.Keys,
                needKeyCount = settings.Keys,
                nextLuckDrawTime = specialAt,
            },
        };
    }

    private LuckDrawResponse Draw(Request request)
    {
        var player = request.Member;
        var box = request.Choice<BoxType>("boxType");
        // Pay throws when the chest may not be opened, so no prize is given below. It returns the
        // counts after payment, but leaves storing them to this method.
        var chests = Pay(player, box, request.Choice<BoxOpenType>("boxOpenType"));
        // A general chest yields a key however it was opened: a player with 4 keys leaves with 5.
        if (box == BoxType.General)
            chests = chests with { Keys = chests.Keys + 1 };
        // Must run before Show, which reads the counts back. Storing today's day with the count is
        // right because Of has already turned the count of an earlier day into 0.
        database.Run($"insert or replace into chests values ({player.Uid}, {chests.Keys}, {services.Clock.Today}, {chests.Bought})");

        var prize = ordered.TryDequeue(out var wanted) ? wanted : Pick(ContentsOf(box));
        player.Receive(prize, Reason);
        // The id goes to the app as recordNo and comes back to Double, which takes kind and number
        // from this row.
        var record = database.One<long>($"""
            insert into chestPrizes (uid, kind, number, isDoubled)
            values ({player.Uid}, {(int)prize.Kind}, {prize.Number}, 0) returning id
            """);
        return Show(player, record, prize, FreeAt(player, box));
    }

    /// <summary>Takes what an opening costs: a video and a new wait, coins, or keys.</summary>
    private Chests Pay(Player player, BoxType box, BoxOpenType way)
    {
        var chests = Of(player);
        var now = services.Clock.Now;
        // A way that doesn't fit the chest, such as keys for the general one, or whose condition
        // fails falls through to the refusal at the end.
        switch (box, way)
        {
            case (_, BoxOpenType.BoxTime) when now >= FreeAt(player, box):
                services.Videos.Watched(player);
                // With both moments at now, FreeAt yields now plus the full wait. Openings for
                // coins or keys leave this row alone, so a running wait goes on.
                database.Run($"insert or replace into chestWaits values ({player.Uid}, {box}, {now}, {now})");
                return chests;
            case (BoxType.General, BoxOpenType.BoxCoin):
                player.Pay(Amount.Coins(settings.Price), Reason);
                return IsMaxed(chests) ? throw new Refusal("@OpenReasureBoxCount") : chests with { Bought = chests.Bought + 1 };
            case (BoxType.Special, BoxOpenType.BoxKey) when chests.Keys >= settings.Keys:
                return chests with { Keys = chests.Keys - settings.Keys };
            default:
                throw new Refusal("@Server_ChestClosed");
        }
    }

    /// <summary>Pays a prize a second time, once. The app shows twice the amount that it is told.</summary>
    private LuckDrawResponse Double(Request request)
    {
        var player = request.Member;
        var record = request.Long("recordNo");
        var found = database.One<Prize>($"select kind, number from chestPrizes where id = {record} and uid = {player.Uid}");
        // Null fails this pattern too, so an unknown record or one of another player is refused
        // just like a kind that can't be doubled.
        if (found is not { Kind: BusiType.Coin or BusiType.Exper or BusiType.PickFree or BusiType.SlotsFree })
            throw new Refusal("@Server_ChestNoDouble");
        var prize = new Amount(found.Kind, found.Number);
        // The number of changed rows decides: the first call changes one and pays, a repeat
        // changes none and merely shows the prize again.
        if (database.Run($"update chestPrizes set isDoubled = 1 where id = {record} and isDoubled = 0") > 0)
        {
            services.Videos.Watched(player);
            player.Receive(prize, Reason);
        }
        return Show(player, record, prize, 0);
    }

    private Amount Pick(ChestContents chest)
    {
        var prize = random.Pick(chest.Prizes, static prize => prize.Weight);
        // Least 100, Most 500 and Step 100 give 400 / 100 + 1 = 5 choices, from 100 to 500. If the
        // range is no multiple of Step, Most is out of reach: 100 to 250 yields 100 or 200.
        return new(prize.Kind, prize.Least + random.Next((prize.Most - prize.Least) / prize.Step + 1) * prize.Step);
    }

    private LuckDrawResponse Show(Player player, long record, Amount prize, long freeAt)
    {
        var chests = Of(player);
        var item = services.Items.Show(prize, player.Language);
        return new()
        {
            recordNo = $"{record}",
            coin = player.Coins,
            dollar = Amount.Cents(player.Cents).Shown,
            hasKeyCount = chests.Keys,
            coinMaxed = IsMaxed(chests),
            nextLuckDrawTime = freeAt,
            itemModelInfo =
            [
                new()
                {
                    itemId = (int)prize.Kind,
                    boxBackType = prize.Kind,
                    itemPic = item.ItemPic,
                    itemName = item.ItemName,
                    itemDetail = item.ItemName,
                    itemNum = prize.Number,
                    jackpot = prize.Kind == BusiType.PickFree ? services.Settings.Get<LotteriesSettings>().Pick.Prizes.Max() : 0,
                },
            ],
        };
    }

    /// <summary>
    /// Needs a count from Of, which is today's. With a limit of 3, the third opening is still sold
    /// (Bought is 2), the fourth is not.
    /// </summary>
    private bool IsMaxed(Chests chests) => chests.Bought >= settings.CoinOpeningsPerDay;

    /// <summary>When the clock was set back, the wait for a chest begins anew.</summary>
    private void NoteSetBack(Player player)
    {
        var now = services.Clock.Now;
        // Moves seenAt down only and leaves openedAt, by which FreeAt tells whether the clock has
        // caught up again.
        database.Run($"update chestWaits set seenAt = {now} where uid = {player.Uid} and seenAt > {now}");
    }

    private ChestContents ContentsOf(BoxType box) => box == BoxType.General ? settings.General : settings.Special;

    /// <summary>
    /// The count of coin openings lapses by itself when the day changes, without a write; keys
    /// stay. A player without a row has none of either.
    /// </summary>
    private Chests Of(Player player) => database.One<Chests>(
        $"select keys, iif(day = {services.Clock.Today}, bought, 0) as bought from chests where uid = {player.Uid}") ?? new(0, 0);

    /// <summary>
    /// When a chest opens without coins or keys. Its wait counts from the earliest moment since it was opened, so a clock that is set back
    /// makes it no longer. Once the clock is there again, that saves at most half of it: who sets it back and forth opens no chest at once.
    /// </summary>
    private long FreeAt(Player player, BoxType box)
    {
        var wait = ContentsOf(box).FreeSeconds;
        var (openedAt, seenAt) = database.One<(long, long)>(
            $"select openedAt, seenAt from chestWaits where uid = {player.Uid} and box = {box}");
        // Take a wait of 14400, opened at 100000: free at 114400. Set back to 50000, seenAt
        // follows and it is free at 64400. Back at 100000, the larger of 50000 and 92800 counts,
        // so it is free at 107200, which saves 7200.
        return wait + (services.Clock.Now < openedAt ? seenAt : Math.Max(seenAt, openedAt - wait / 2));
    }

    /// <summary>The keys, and today's openings for coins.</summary>
    private sealed record Chests(int Keys, int Bought);

    private sealed record Prize(BusiType Kind, long Number);
}
