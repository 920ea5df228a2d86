/*
 * Turns matches, moments, statistics and orders into the models that are sent to the app, and
 * changes nothing itself. What has happened is cut off at the clock's present second, through
 * calls such as PeriodsUntil, ScoreAt and RecordUntil, so a new field must go through them too.
 * Orders are told from their stored rows together with the match that Fixtures gives for their
 * number; Record nests both descriptions. Texts are looked up in the language of the caller, and
 * the odds are handed in by him, because nothing is quoted here.
 */
using Qel.Protocol.Rules;

namespace Server.Football;

/// <summary>Tells matches and orders as the app reads them, and nothing that has not happened yet.</summary>
internal sealed class Reporter(Services services, Fixtures fixtures, Fans fans, Jackpots jackpots)
{
    /// <summary>What the summary of a match lists; the whistles make its half-time row and fill its bar.</summary>
    private static readonly MatchCase[] MainEvents =
    [
        MatchCase.GOAL1, MatchCase.CR1, MatchCase.YC1, MatchCase.RC1, MatchCase.YRC1, MatchCase.SUB1,
        MatchCase.Stop_RT1, MatchCase.Stop_RT2,
    ];

    /// <summary>
    /// Read anew at each use; a method that needs several values of the same second has to keep it
    /// in a local, as the description of a match does.
    /// </summary>
    private long Now => services.Clock.Now;

    /// <summary>A match with these of its markets.</summary>
    public T Describe<T>(Match match, Language language, List<MatchMarketModel> markets) where T : MatchModelResponce, new()
    {
        // The caller chooses T for the answer he needs: MatchRoom takes MatchMarketsResponse when
        // a match is opened and MatchModelResponce for rows and pushes. It compares printed rows
        // to find news, so any field filled here that changes from second to second would send the
        // row again at each check of the list.
        var plan = match.Plan;
        // One reading for state, stage, score and timeline, so that they can't fall on two sides
        // of a whistle.
        var now = Now;
        var periods = match.PeriodsUntil(now).ToList();
        // The latest period of play, even if a pause has begun since: during the break startTime
        // still points to the half before it. It is null until play has begun.
        var half = periods.FindLast(static period => period.IsPlayed);
        // Without a score the three score fields print as nothing, so a match that has not begun
        // differs from one that stands at nil-nil.
        Score? score = half is null ? null : match.ScoreAt(now);
        return new()
        {
            matchId = match.Id,
            matchTime = (int)plan.KickOff,
            competitionName = Name(plan.Competition.Name, language),
            leagueIcon = Picture(plan.Competition.Name),
            homeTeamName = Name(plan.Home.Name, language),
            homeTeamIcon = Picture(plan.Home.Name),
            guestTeamName = Name(plan.Away.Name, language),
            guestTeamIcon = Picture(plan.Away.Name),
            state = match.StateAt(now),
            stage = match.StageAt(now),

            // The app counts both halves of extra time from the beginning of the first.
            startTime = half is null ? 0 : plan.KickOff + half.At - (half.Stage == MatchStage.OverTimeSecondHalf ? Plan.ExtraHalf : 0),
            timeline =
            [
                .. periods.Select(period =>
                    new MatchTimeline { stop = period.IsPlayed ? 0 : 1, stage = period.Stage, time = plan.KickOff + period.At }),
            ],
            score = $"{score}",
            homeTeamScore = $"{score?.Home}",
            guestTeamScore = $"{score?.Away}",
            joinUserNum = fans.Until(match, now).Count + PlayersOn(match),
            jackpotPercent = jackpots.PercentOf(match),
            jackpot = jackpots.PoolOf(match),
            extraBonusPercent = plan.ExtraBonus,
            plays = markets,
        };
    }

    /// <summary>
    /// Static, so that MatchRoom can push a moment without a Reporter at hand. The moment's At
    /// counts seconds from the kick-off and serves as the id; caseTime is the same instant on the
    /// clock.
    /// </summary>
    public static MatchPrimaryCase Describe(Match match, Moment moment) => new()
    {
        caseId = moment.At,
        caseType = moment.Code,
        caseMinutes = moment.Minute,
        caseTime = match.Plan.KickOff + moment.At,
        stage = moment.Stage,
        detail = new()
        {
            playerPrimary = Describe(moment.Player),
            playerSecondary = Describe(moment.Other),
            ballPosition = moment.Zone is { } zone ? new() { zoneType = zone } : null,
        },
    };

    /// <summary>
    /// Counts afresh from the record at each call, so the figures grow with the match and no totals
    /// have to be kept.
    /// </summary>
    public MatchPrimaryStatInfo Statistics(Match match)
    {
        return new() { home = Of(Side.Home), guest = Of(Side.Away) };

        // Some kinds count twice on purpose: YRC1 is both a yellow and a red, and a goal is also a
        // shot on target. A side with two YC1 and one YRC1 gets yellow 3 and red 1.
        MatchPrimaryStat Of(Side side) => new()
        {
            goal = Count(match, side, MatchCase.GOAL1),
            corner = Count(match, side, MatchCase.CR1),
            red = Count(match, side, MatchCase.RC1, MatchCase.YRC1),
            yellow = Count(match, side, MatchCase.YC1, MatchCase.YRC1),
            attacks = Count(match, side, MatchCase.AT1),
            dangerAttacks = Count(match, side, MatchCase.DAT1, MatchCase.DANGER1),
            onTarget = Count(match, side, MatchCase.SHG1, MatchCase.GOAL1),
            offTarget = Count(match, side, MatchCase.SHW1),
        };
    }

    /// <summary>The main events, newest first.</summary>
    public MatchPrimaryCaseInfo Summary(Match match)
    {
        var statistics = Statistics(match);
        // Filters by Kind, while the row itself carries the moment's Code. PEN1 is not among the
        // main events, so penalties show up in the counts below but get no row.
        var events = match.RecordUntil(Now).Where(static moment => MainEvents.Contains(moment.Kind)).Reverse();
        return new()
        {
            home = Of(Side.Home, statistics.home!),
            guest = Of(Side.Away, statistics.guest!),
            cases = [.. events.Select(moment => Describe(match, moment))],
        };

        MatchCaseStat Of(Side side, MatchPrimaryStat counted) => new()
        {
            goal = counted.goal,
            corner = counted.corner,
            red = counted.red,
            yellow = counted.yellow,
            substitution = Count(match, side, MatchCase.SUB1),
            penalty = Count(match, side, MatchCase.PEN1),
        };
    }

    /// <summary>The app lists those first, with their positions, who have "isSubstitute" set: so it marks the ones who start.</summary>
    public static List<PlayerInfoModel> Lineup(Team team) =>
        [.. team.Players.Select(player => new PlayerInfoModel
        {
            teamId = team.Id,
            playerId = player.Id,
            playerName = player.Name,
            sequence = $"{player.Shirt}",
            position = player.Position,
            isSubstitute = player.Starts ? 1 : 0,
        })];

    /// <summary>
    /// Paid holds whatever the order brought, and the status decides where it shows: 250 coins from
    /// a sale give cashOutBonus 250 and bonus 0, a win of 250 the reverse. A returned stake is
    /// closed as Done too, so it appears as bonus.
    /// </summary>
    public MatchOrderResponse Describe(Order order, Language language)
    {
        // The five-minute market takes its title and its selection from texts of its own instead
        // of FootballLabels.
        var isFiveMinutes = order.Market == GameRuleType.RuleType_NextPeriodToGoal;
        return new()
        {
            id = order.Id,
            uid = order.Uid,
            projectId = order.Id,
            orderNo = order.Number,
            matchId = order.MatchId,
            matchTime = fixtures.Get(order.MatchId).Plan.KickOff,
            playType = order.Market,
            playName = Say(isFiveMinutes ? "@nextfivetogoalDescription" : FootballLabels.Market(order.Market).Title),
            selection = order.Selection,
            selectionName = isFiveMinutes ? Say("@tradingpage3") : FootballLabels.Selection(order.Market, order.Selection, Say),
            placedResult = order.Score,
            requestPrice = order.Odds,
            fillPrice = order.Odds,
            requestAmount = order.Stake,
            fillAmount = order.Stake,
            status = order.Status,
            bonus = order.Status == ProjectStatus.Done ? order.Paid : 0,
            cashOutBonus = order.Status == ProjectStatus.CashOut ? order.Paid : 0,
            submittedTime = order.PlacedAt,
            createdAt = order.PlacedAt,
            rewardTime = order.SettledAt,
        };

        string Say(string key) => services.Texts.Say(language, key);
    }

    /// <summary>An order with its match, for the player's records.</summary>
    public MatchProjectListResponse Record(Order order, Language language)
    {
        // Told once and used twice: as the nested order and for the sums, so both always agree.
        // The match goes along without markets, which spares the quoting.
        var told = Describe(order, language);
        return new()
        {
            id = (int)order.Id,
            uid = order.Uid,
            projectNo = order.Number,
            matchId = order.MatchId,
            matchTime = told.matchTime,
            amount = order.Stake,
            fillAmount = order.Stake,
            bonus = told.bonus,
            cashOutBonus = told.cashOutBonus,
            status = order.Status,
            submittedTime = order.PlacedAt,
            createdAt = order.PlacedAt,
            rewardTime = order.SettledAt,
            match = Describe<MatchModelResponce>(fixtures.Get(order.MatchId), language, []),
            orders = [told],
        };
    }

    /// <summary>A won order with the score that made it win: extra time is not part of it.</summary>
    public MatchProjectModel Award(Order order, Language language)
    {
        // Expects an order that was settled as won. Its Paid already contains the video's coins,
        // so they are taken out again: 550 paid with a VideoBonus of 50 gives bonus 500 and
        // advertBonus 50.
        var match = fixtures.Get(order.MatchId);
        var plan = match.Plan;
        // The score stops at DecidedAt, while state and stage go on with the clock; a cup match in
        // extra time can thus show a later stage beside the score that counted.
        var score = match.ScoreAt(Math.Min(Now, match.DecidedAt));
        return new()
        {
            id = order.Id,
            projectNo = order.Number,
            matchId = match.Id,
            matchTime = plan.KickOff,
            matchState = match.StateAt(Now),
            matchStage = match.StageAt(Now),
            amount = order.Stake,
            fillAmount = order.Stake,
            bonus = order.Paid - order.VideoBonus,
            advertBonus = order.VideoBonus,
            rewardTime = order.SettledAt,
            createdAt = order.PlacedAt,
            homeTeamName = Name(plan.Home.Name, language),
            homeTeamIcon = Picture(plan.Home.Name),
            homeTeamScore = $"{score.Home}",
            guestTeamName = Name(plan.Away.Name, language),
            guestTeamIcon = Picture(plan.Away.Name),
            guestTeamScore = $"{score.Away}",
        };
    }

    /// <summary>
    /// Counts a player once however many orders he has, and sold or settled ones still count. This
    /// is a query for each description of a match, so a list of 20 matches runs 20 of them; the
    /// index on matchId and uid serves it.
    /// </summary>
    private int PlayersOn(Match match) =>
        services.Database.One<int>($"select count(distinct uid) from footballOrders where matchId = {match.Id}");

    /// <summary>
    /// A moment may name one footballer, two or none; a missing one stays null in the model.
    /// </summary>
    private static MatchCasePlayerModel? Describe(Footballer? player) =>
        player is null ? null : new() { playerId = player.Id, playerName = player.Name };

    /// <summary>
    /// A moment without a side matches neither team and is left out.
    /// </summary>
    private int Count(Match match, Side side, params MatchCase[] kinds) =>
        match.RecordUntil(Now).Count(moment => moment.Side == side && kinds.Contains(moment.Kind));

    /// <summary>
    /// Book builds the same keys for its messages, so a changed prefix must change there too.
    /// </summary>
    private string Name(string name, Language language) => services.Texts.Say(language, "@Football_" + name);

    /// <summary>
    /// Takes the untranslated name, so the picture is the same in all languages and its file must
    /// be called exactly as the settings spell the team or competition.
    /// </summary>
    private string Picture(string name) => services.Url($"football/{name}.png");
}
