namespace Server;

/// <summary>
/// A room in which everybody bets on the same thing, round after round. A game says in <see cref="PlayIssue"/> how an issue
/// goes and describes its records; bets, seats, simulated players, payment and the order of the pushes are done here.
/// </summary>
internal abstract class BettingRoom : Room
{
    private const int Enter = 100;
    private const int PlaceBet = 101;
    private const int StateChanged = 102;
    private const int Wins = 103;
    private const int Players = 104;
    private const int OtherBet = 105;
    private const int SatDown = 106;
    private const int WinShown = 108;

    private readonly GameId game;
    private readonly BettingSettings settings;
    private readonly Stakes stakes;
    private readonly Random random;
    private readonly List<Bet> bets = [];
    private readonly Dictionary<long, long> won = [];

    /// <summary>The messages that tell of wins which no page has shown yet. A minimised game may show one much later.</summary>
    private readonly Dictionary<(long Uid, long Issue, int Round), long> messages = [];

    private List<ResponseVirtualCupPlayerModel> crowd = [];
    private bool isOpen;
    private int phase;
    private double phaseLength;
    private long phaseBegan;

    protected BettingRoom(Services services, GameId game, BettingSettings settings) : base(services)
    {
        this.game = game;
        this.settings = settings;
        stakes = new Stakes(services, game);
        random = services.Random($"{game} bots");
        On(Enter, Seat);
        On(PlaceBet, Take);
        On(WinShown, TakeMessageBack);
    }

    /// <summary>The simulated players only watch; for tests that count the coins on the table.</summary>
    public bool IsCrowdQuiet { get; set; }

    /// <summary>The number of the present issue.</summary>
    protected long Issue { get; private set; }

    /// <summary>The round of the issue, from 1.</summary>
    protected int Round { get; private set; }

    /// <summary>Whether the result of the round is being shown; before that, nothing of it may be seen.</summary>
    protected bool IsDecided { get; private set; }

    /// <summary>What can be bet on in this round.</summary>
    protected abstract IReadOnlyCollection<int> Choices { get; }

    /// <summary>The field of a bet that names the choice.</summary>
    protected abstract string ChoiceField { get; }

    /// <summary>The seconds since the bets or the result began. The time of day may have been set meanwhile.</summary>
    private double PhaseTime => Clock.Time.GetElapsedTime(phaseBegan).TotalSeconds;

    /// <summary>Adds what a player has on the table.</summary>
    public void Count(Player player, OpenBets open) => open.Coins += stakes.Of(player);

    /// <summary>Plays one issue: <see cref="TakeBets"/> and <see cref="ShowResult"/> for each of its rounds.</summary>
    protected abstract Task PlayIssue();

    /// <summary>The record of the present round for one player; <see cref="Fill"/> knows the common part.</summary>
    protected abstract object State(Seat seat);

    /// <summary>The record of a bet, for the bettor and for the others.</summary>
    protected abstract object Describe(Bet bet);

    /// <summary>Refuses a bet that the rules of the game forbid.</summary>
    protected virtual void Check(Player player, int choice)
    {
    }

    /// <summary>All coins on a choice.</summary>
    protected long Total(int choice) => bets.Where(bet => bet.Choice == choice).Sum(static bet => bet.Coins);

    /// <summary>The coins of one player on a choice.</summary>
    protected long Total(int choice, long uid) => bets.Where(bet => bet.Choice == choice && bet.Uid == uid).Sum(static bet => bet.Coins);

    /// <summary>Sets what all entry records have in common.</summary>
    protected RoomEntryModel<TStatus> Fill<TStatus>(RoomEntryModel<TStatus> entry, Seat seat) where TStatus : struct, Enum
    {
        entry.issue = Issue;
        entry.round = Round;
        entry.status = Enum.GetValues<TStatus>()[IsDecided ? 1 : 0];
        entry.fullTime = (int)phaseLength;
        entry.goingTime = (int)Math.Min(PhaseTime, phaseLength);
        entry.sendTime = Clock.Now;
        entry.betLevels = settings.Stakes;
        entry.coin = seat.Player.Coins;
        entry.bonus = won.GetValueOrDefault(seat.Uid);
        return entry;
    }

    /// <summary>Opens the next round for bets and closes it again after so many seconds.</summary>
    /// <param name="grace">So much longer than the players' clock runs are bets still taken.</param>
    protected async Task TakeBets(double seconds, double grace = 0)
    {
        bets.Clear();
        Round++;
        IsDecided = false;
        isOpen = true;
        Begin(seconds);
        LetCrowdBet(phase);
        await Wait(seconds + grace);
        isOpen = false;
    }

    /// <summary>Pays the round and shows it for so many seconds.</summary>
    /// <param name="pays">What a choice pays for one coin, the coin included; 0 when it has lost.</param>
    /// <param name="linger">How long the result stays after it has been played; who comes in then finds the show at its end.</param>
    protected async Task ShowResult(double seconds, Func<int, decimal> pays, double linger = 0)
    {
        var wins = bets.Select(bet => (bet.Uid, Coins: (long)(bet.Coins * pays(bet.Choice))))
            .Where(static win => win.Coins > 0)
            .GroupBy(static win => win.Uid)
            .Select(static win => (Uid: win.Key, Coins: win.Sum(static part => part.Coins)))
            .ToList();
        Services.Database.Do(() =>
        {
            stakes.Settle(wins.ToDictionary());
            wins.ForEach(win => Tell(win.Uid, win.Coins));
        });
        foreach (var (uid, coins) in wins)
            won[uid] = won.GetValueOrDefault(uid) + coins;

        // The app adds its win when it hears of it, and the balance that follows is the true one. The other way round it
        // would show the win twice.
        IsDecided = true;
        Begin(seconds);
        var winners = wins.Select(win =>
            new ResponseNFLWinPlayerModel { uid = win.Uid, username = NameOf(win.Uid), bonus = (int)win.Coins, msg = "" });
        Push(Wins, new ResponseNFLWinModel { cmd = Wins, msgs = [.. winners] });
        foreach (var seat in Seats.Where(seat => wins.Exists(win => win.Uid == seat.Uid)))
            seat.Push(Refresh, seat.Player.Balances());
        await Wait(seconds + linger);
    }

    protected sealed override async Task Play()
    {
        // What lay on the table when the server ended, or when a round broke off.
        stakes.Return();
        while (true)
        {
            if (!Seats.Any())
                await Sleep();
            if (crowd.Count == 0)
                crowd = Crowd.Gather(Services, settings.Bots, random);
            Issue = Math.Max(Issue + 1, Clock.Now);
            Round = 0;
            won.Clear();
            await PlayIssue();
        }
    }

    protected override void Left(Seat seat)
    {
        if (!Seats.Any(other => other.Uid == seat.Uid))
            Push(Gone, new Leaver(seat.Uid));
    }

    private void Begin(double seconds)
    {
        phase++;
        phaseLength = seconds;
        phaseBegan = Clock.Time.GetTimestamp();
        foreach (var seat in Seats)
        {
            seat.Push(StateChanged, State(seat));
            PushPlayers(seat);
        }
    }

    private object Seat(Command command)
    {
        // An empty room sleeps between issues. Waking it runs on to its first wait, so the visitor finds a round.
        Wake();
        var seat = command.Seat;
        var isNew = !Seats.Any(other => other.Uid == seat.Uid);
        seat.IsIn = true;
        command.Then(() =>
        {
            PushPlayers(seat);
            if (isNew)
                Push(SatDown, Faces.Of(Services, seat.Player), other => other.Uid != seat.Uid);
        });
        return State(seat);
    }

    private object Take(Command command)
    {
        if (!command.Seat.IsIn || !isOpen || command.Long("issue") != Issue || command.Int("round") != Round)
            throw new Refusal("@Server_BetsClosed");
        var choice = command.Int(ChoiceField);
        var level = command.Int("betLevel", min: 1, max: settings.Stakes.Count);
        var coins = settings.Stakes[level - 1];
        if (command.Int("betAmount") != coins)
            throw Refusal.Malformed("betAmount");
        if (!Choices.Contains(choice))
            throw Refusal.Malformed(ChoiceField);
        Check(command.Player, choice);

        stakes.Place(command.Player, coins);
        var bet = Add(command.Player.Uid, choice, level, command.Player.Coins);
        command.Then(() => Push(OtherBet, Describe(bet), other => other.Uid != bet.Uid));
        return Describe(bet);
    }

    private Bet Add(long uid, int choice, int level, long balance)
    {
        var coins = settings.Stakes[level - 1];
        var bet = new Bet(uid, choice, level, coins, Total(choice, uid) + coins, Total(choice) + coins, balance);
        Services.Database.Afterwards(() => bets.Add(bet)); // Only a stake that stays paid can win.
        return bet;
    }

    private async void LetCrowdBet(int duringPhase)
    {
        var choices = Choices.ToArray();
        var due = Clock.Time.GetUtcNow();
        while (crowd.Count > 0)
        {
            due += TimeSpan.FromSeconds(settings.BotSeconds / crowd.Count * 2 * random.NextDouble());
            if (due - Clock.Time.GetUtcNow() is { Ticks: > 0 } time)
                await Task.Delay(time, Clock.Time, CancellationToken.None);
            if (phase != duringPhase || !isOpen || Stopping.IsCancellationRequested)
                return;
            // Bets that a jump of the clock has skipped are not made up for.
            var now = Clock.Time.GetUtcNow();
            if (now - due > TimeSpan.FromSeconds(1))
                due = now;
            // Nobody bets for empty seats, or after the clock has run out.
            if (!Seats.Any() || IsCrowdQuiet || PhaseTime >= phaseLength)
                continue;
            var bettor = crowd[random.Next(crowd.Count)];
            var choice = choices[random.Next(choices.Length)];
            var level = random.Next(settings.Stakes.Count) + 1;
            Push(OtherBet, Describe(Add(bettor.uid, choice, level, balance: random.Next(1000, 100_000))));
        }
    }

    /// <summary>
    /// Writes a win into the inbox at once: its player may leave before his page has shown it, and the game may end.
    /// </summary>
    private void Tell(long uid, long coins)
    {
        if (Services.Accounts.Find(uid) is not { } player)
            return; // A simulated one.
        messages[(uid, Issue, Round)] =
            Services.Messages.Send(player, "@Server_WonAway", "@Server_WonAwayText", null, $"@Server_Game_{game}", $"{coins:N0}");
        if (!Seats.Any(seat => seat.Uid == uid))
            player.Did(new WonAway(game, coins));
    }

    /// <summary>The player has seen his win on the page.</summary>
    private object? TakeMessageBack(Command command)
    {
        if (messages.Remove((command.Player.Uid, command.Long("issue"), command.Int("round")), out var message))
            Services.Messages.TakeBack(message);
        return null;
    }

    private void PushPlayers(Seat seat)
    {
        var others = Seats.Where(other => other.Uid != seat.Uid).DistinctBy(static other => other.Uid);
        var players = others.Select(other => Faces.Of(Services, other.Player)).Concat(crowd);
        seat.Push(Players, new ResponseVirtualCupPlayerListModel { players = [.. players] });
    }

    private string NameOf(long uid) => crowd.Find(bettor => bettor.uid == uid)?.userName ?? Services.Accounts.Get(uid).Profile.Name;

    private sealed record Leaver(long uid);
}
