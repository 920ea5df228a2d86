using System.Text.Json;
using Qel.Protocol.Json;
using static Qel.Protocol.SocketCommandID;

namespace Server.Football;

/// <summary>
/// The live line of football. A player watches the list, one match, or stays at home; every second he is sent what has changed there
/// since he was told last, at home only his balances. After a pause of any length that is one set of pushes, and when nobody waits for
/// anything the room sleeps.
/// </summary>
internal sealed class MatchRoom : Room
{
    private const int ListSeconds = 3;

    private readonly FootballSettings settings;
    private readonly Fixtures fixtures;
    private readonly Bookmaker bookmaker;
    private readonly Book book;
    private readonly Reporter reporter;

    public MatchRoom(Services services, FootballSettings settings, Fixtures fixtures, Bookmaker bookmaker, Book book, Reporter reporter)
        : base(services)
    {
        this.settings = settings;
        this.fixtures = fixtures;
        this.bookmaker = bookmaker;
        this.book = book;
        this.reporter = reporter;
        On(SOCKET_COMMAND_MATCH_LIST, ShowList);
        On(SOCKET_COMMAND_MATCH_INFO, ShowMatch);
        On(SOCKET_COMMAND_PAGECHANGE, command =>
        {
            Watch(command.Seat, null);
            var running = fixtures.Listed(Clock.Now).Count(match => match.StateAt(Clock.Now) == MatchState.Running);
            return new MatchRunningResponse { running = running };
        });
    }

    /// <summary>Tells a player that his balances have changed, and by what if he can't know, on every line that he has here.</summary>
    public void PushBalances(long uid, params ItemModelInfo[] won) => _ = Run(() =>
    {
        foreach (var seat in Seats.Where(seat => seat.Uid == uid))
            seat.Push(Refresh, seat.Player.Balances(won));
    });

    protected override async Task Play()
    {
        while (true)
        {
            if (!Seats.Any(seat => seat.Watching is not null || book.HasOpen(seat.Uid)))
                await Sleep();
            await Wait(1);
            Services.Database.Do(() =>
            {
                Clock.NoteNow();
                Seats.ToList().ForEach(KeepUp);
            });
        }
    }

    private static string Print<T>(T record) => JsonSerializer.Serialize(record, ProtocolJson.Options);

    private MatchListResponse ShowList(Command command)
    {
        var watch = new ListWatch();
        Watch(command.Seat, watch);
        return new() { list = NewRows(command.Seat, watch), betLevels = settings.BetLevels };
    }

    private MatchMarketsResponse ShowMatch(Command command)
    {
        var match = fixtures.Find(command.Long("condition"), Clock.Now) ?? throw new Refusal("") { Code = SOCKET_CODE_404 };
        var answer = reporter.Describe<MatchMarketsResponse>(match, command.Player.Language, bookmaker.QuoteAll(match, Clock.Now));
        answer.betLevels = settings.BetLevels;
        var watch = new MatchWatch(match.Id) { Head = HeadOf(answer), Markets = Print(answer.plays) };
        Watch(command.Seat, watch);
        command.Then(() => PushMoment(command.Seat, watch, match));
        return answer;
    }

    private void Watch(Seat seat, object? watch)
    {
        seat.IsIn = true;
        seat.Watching = watch;
        Wake();
    }

    private void KeepUp(Seat seat)
    {
        if (book.Settle(seat.Player))
            PushBalances(seat.Uid);

        if (seat.Watching is MatchWatch match)
            PushMatch(seat, match);
        else if (seat.Watching is ListWatch list)
        {
            list.Age++;
            if (list.Age >= ListSeconds)
                PushList(seat, list);
        }
    }

    private void PushList(Seat seat, ListWatch watch)
    {
        var rows = NewRows(seat, watch);
        if (rows.Count > 0)
            seat.Push(SOCKET_COMMAND_MATCH_LIST, new MatchListResponse { list = rows, update = 1 });
    }

    /// <summary>The rows that this player has not got as they are now.</summary>
    private List<MatchModelResponce> NewRows(Seat seat, ListWatch watch)
    {
        var rows = fixtures.Listed(Clock.Now).ConvertAll(match => RowOf(match, seat.Player.Language));
        var prints = rows.ConvertAll(Print);
        var news = rows.Where((_, index) => !watch.Rows.Contains(prints[index])).ToList();
        watch.Rows = [.. prints];
        watch.Age = 0;
        return news;
    }

    private MatchModelResponce RowOf(Match match, Language language) =>
        reporter.Describe<MatchModelResponce>(match, language, [bookmaker.Quote(match, Options.Markets[0], Clock.Now)]);

    /// <summary>The app redraws its score for a new model, markets and clock only for new markets: so those follow every model.</summary>
    private void PushMatch(Seat seat, MatchWatch watch)
    {
        var match = fixtures.Get(watch.MatchId);
        PushMoment(seat, watch, match);

        var model = reporter.Describe<MatchModelResponce>(match, seat.Player.Language, bookmaker.QuoteAll(match, Clock.Now));
        var head = HeadOf(model);
        var markets = Print(model.plays);
        if (head != watch.Head)
            seat.Push(SOCKET_COMMAND_MATCH_INFO, model);
        if (head != watch.Head || markets != watch.Markets)
            seat.Push(SOCKET_COMMAND_PLAYS_INFO, new MatchModelResponce { matchId = match.Id, plays = model.plays });
        watch.Head = head;
        watch.Markets = markets;
    }

    /// <summary>The pitch shows one event at a time, so only the newest is sent.</summary>
    private void PushMoment(Seat seat, MatchWatch watch, Match match)
    {
        if (match.MomentsUntil(Clock.Now).LastOrDefault() is not { } moment || moment == watch.Moment)
            return;

        watch.Moment = moment;
        var cases = new MatchLiveCaseModel { matchId = match.Id, cases = [Reporter.Describe(match, moment)] };
        seat.Push(SOCKET_COMMAND_MATCH_CASES, new MatchCasesPush { cases = cases });
    }

    private static string HeadOf(MatchModelResponce match) =>
        $"{match.state} {match.stage} {match.startTime} {match.score} {match.jackpot}";

    /// <summary>What a player who watches the list has been told.</summary>
    private sealed class ListWatch
    {
        public HashSet<string> Rows { get; set; } = [];

        /// <summary>Seconds since then.</summary>
        public int Age { get; set; }
    }

    /// <summary>What a player who watches a match has been told.</summary>
    private sealed record MatchWatch(int MatchId)
    {
        public required string Head { get; set; }

        public required string Markets { get; set; }

        public Moment? Moment { get; set; }
    }
}
