/*
 * Opens a betting room for each league in League.All and sets up the requests that go with it.
 * Open gives each league one Champions, which its room writes to and its history request reads,
 * and answers a rules request where Paths names one. The rooms are kept by RoomId so that the
 * control command, handled in Order, can find one and queue winners in it.
 */
using Qel.Protocol.Http;

namespace Server.Leagues;

/// <summary>The three leagues and the cup: a room for each, its past champions and its rules.</summary>
internal sealed class LeaguesFeature(Services services) : Feature
{
    /// <summary>
    /// Open looks up each league's room here, so a league without an entry makes it throw. Null
    /// rules mean that no rules request is registered.
    /// </summary>
    private static readonly Dictionary<RoomId, (RequestPath History, RequestPath? Rules)> Paths = new()
    {
        [RoomId.Nfl] = (RequestPaths.GetAmericanFootballCupHistoryUrl, RequestPaths.GetAmericanFootballCupRulesUrl),
        [RoomId.Nba] = (RequestPaths.GetBasketballCupHistoryUrl, RequestPaths.GeBasketballCupCupRulesUrl),
        [RoomId.Mlb] = (RequestPaths.GetBaseballCupHistoryUrl, RequestPaths.GetBaseballCupRulesUrl),
        [RoomId.VirtualCup] = (RequestPaths.GetVirtualCupHistoryUrl, null),
    };

    private readonly Dictionary<RoomId, LeagueRoom> rooms = [];

    public override IReadOnlyList<string> Tables => Champions.Tables;

    public override void Open(Api api)
    {
        foreach (var league in League.All(services.Settings.Get<LeaguesSettings>()))
        {
            // Room and history must share this instance: it remembers in memory which final is
            // still playing, and History hides that champion.
            var champions = new Champions(services, league);
            var room = new LeagueRoom(services, league, champions);
            rooms.Add(league.Room, room);
            api.Room(league.Room, room);
            api.Fill<OpenBets>(room.Count);
            api.Get(Paths[league.Room].History, champions.History);
            if (Paths[league.Room].Rules is { } rules)
                api.Get(rules, request => Rules(request, league));
        }
        api.Control("league", $"ROOM home|guest…: who wins the next matches ({string.Join(' ', rooms.Keys)})", Order);
    }

    private static RuleResponseModel Rules(Request request, League league) => new()
    {
        ruleTitle = request.Say($"@Server_Game_{league.Game}"),
        ruleItem =
        [
            new()
            {
                title = request.Say("@League_RuleRounds"),
                content = request.Say("@League_RuleRoundsText", [.. league.Titles.Select(title => request.Say(title))]),
            },
            new() { title = request.Say("@League_RuleBets"), content = request.Say("@League_RuleBetsText") },
            new() { title = request.Say("@League_RuleWins"), content = request.Say("@League_RuleWinsText") },
        ],
    };

    /// <summary>
    /// Each word settles one match, in the order they are decided: a whole issue takes 4 + 2 + 1 =
    /// 7, and words left over wait for later matches. All words are checked before the first is
    /// queued, so a wrong one changes nothing.
    /// </summary>
    private void Order(string[] words)
    {
        var isRoom = Enum.TryParse<RoomId>(words.FirstOrDefault(), true, out var id);
        if (!isRoom || !rooms.TryGetValue(id, out var room) || words.Length < 2 || words[1..].Except(["home", "guest"]).Any())
            throw new ArgumentException("Say a league's room, and home or guest for each match.");
        foreach (var word in words[1..])
            room.Ordered.Enqueue(word == "home");
    }
}
