using System.Collections.Concurrent;

namespace Server.Leagues;

/// <summary>
/// The room of a league or the cup: eight teams, then four, then two, and bets before each round. A round is decided only when its bets
/// have closed, so there is nothing to be seen early.
/// </summary>
internal sealed class LeagueRoom(Services services, League league, Champions champions)
    : BettingRoom(services, league.Game, league.Settings.Betting)
{
    /// <summary>After the clock has run out the app shows a banner, and bets that were on their way still count.</summary>
    private const double GraceSeconds = 2;

    private const int ExtraTime = 2;

    private readonly Random random = services.Random($"{league.Game} matches");
    private readonly Dictionary<Team, Scoring> scorings = [];
    private List<Pairing> pairings = [];

    /// <summary>For tests: whether the home teams win, for the matches to come in their order.</summary>
    public ConcurrentQueue<bool> Ordered { get; } = [];

    protected override IReadOnlyCollection<int> Choices =>
        [.. pairings.SelectMany(static pairing => new[] { pairing.Home.Id, pairing.Guest.Id })];

    protected override string ChoiceField => "teamId";

    protected override async Task PlayIssue()
    {
        champions.EnsurePast(Issue);

        // Winners move on in the order of their matches, so the two halves meet only in the final.
        var teams = league.Settings.Field().OrderBy(team => (!team.IsRed, random.Next())).ToList();
        while (teams.Count > 1)
        {
            pairings = Pairing.Of(teams, league.Settings.PayBack, random);
            scorings.Clear();
            await TakeBets(league.Settings.BetSeconds, GraceSeconds);
            teams = pairings.ConvertAll(Decide);
            var pays = pairings.Zip(teams).ToDictionary(static match => match.Second.Id, static match => match.First.OddsOf(match.Second));
            var seconds = league.Sport.SecondsOf(scorings.Values);
            if (teams is [var champion])
                champions.Add(Issue, champion, seconds);
            await ShowResult(seconds, pays.GetValueOrDefault, league.Settings.ResultSeconds);
        }
        champions.Reveal();
    }

    /// <summary>The cup's record is that of the leagues without the points beside the time lines.</summary>
    protected override object State(Seat seat) => Fill(new ResponseEntryNFLModel
    {
        title = Services.Texts.Say(seat.Player.Language, league.Titles[Round - 1]),
        issueText = Champions.TextOf(Services, Issue, seat.Player.Language),
        teamList =
        [
            .. pairings.SelectMany(pairing => new[] { Describe(pairing.Home, pairing, seat), Describe(pairing.Guest, pairing, seat) }),
        ],
    }, seat);

    protected override object Describe(Bet bet) => new ResponseNFLOtherPlayerBetModel
    {
        teamId = bet.Choice,
        betAmount = (int)bet.Coins,
        betSum = int.CreateSaturating(bet.Sum),
        coin = bet.Balance,
        uid = bet.Uid,
        teamAmount = int.CreateSaturating(bet.Total),
        betLevel = bet.Level,
    };

    private Team Decide(Pairing pairing)
    {
        var winner = pairing.DrawWinner(random);
        if (Ordered.TryDequeue(out var isHomeWin))
            winner = isHomeWin ? pairing.Home : pairing.Guest;
        var loser = winner == pairing.Home ? pairing.Guest : pairing.Home;
        (scorings[winner], scorings[loser]) = league.Sport.Play(random);
        return winner;
    }

    private ResponseNFLTeamModel Describe(Team team, Pairing pairing, Seat seat)
    {
        var scoring = scorings.GetValueOrDefault(team);
        return new()
        {
            id = team.Id,
            name = Services.Texts.Say(seat.Player.Language, team.Name),
            logo = Services.Url(team.Crest),
            odds = (double)pairing.OddsOf(team),
            amount = Total(team.Id),
            myAmount = Total(team.Id, seat.Uid),
            scoreTimeLine = scoring?.TimeLine ?? [],
            scores = scoring?.Points ?? [],
            scoreType = scoring is { IsExtraTime: true } ? ExtraTime : 0,
        };
    }
}
