/*
 * Plays one signed-in player against a test server. Of signs him in, enters the match room and
 * then runs the football commands that set the scene. Questions about matches go over the socket
 * through Ask, while bets, records, draws and coins go over HTTP through App. Dispose closes only
 * the socket, so the server stays with the test that started it.
 */
using Corvane;
using static Qel.Protocol.SocketCommandID;

namespace Server.Tests.Football;

/// <summary>A player with his app and his line to the room.</summary>
internal sealed record Fan(AnyServer Server, TestApp App, TestSocket Socket) : IDisposable
{
    public static async Task<Fan> Of(TestServer server, params string[] controls)
    {
        var app = await server.SignIn();
        var fan = new Fan(server, app, await server.Enter(RoomId.Match, app));
        fan.Direct(controls);
        return fan;
    }

    /// <summary>
    /// Builds the form of a bet from the match model it is given, so an old model yields old odds.
    /// The change runs after the odds are looked up and before the list is serialized, so it alters
    /// only the content: with a stake of 100 and a changed amount of 200, the outer amount is still
    /// 100. Single throws if the market or option is not in the model.
    /// </summary>
    public static (string, object)[] Fields(
        MatchModelResponce match, GameRuleType type, int option, int stake, Action<MatchBetContent>? change = null)
    {
        var market = match.plays.Single(market => market.playType == type);
        var odds = market.selections!.Single(selection => selection.selectionId == option).backOdds;
        var bet = new MatchBetContent
        {
            marketId = market.marketId,
            playType = type,
            option = option,
            amount = stake,
            odds = odds,
            verifyResult = market.verifyResult,
        };
        change?.Invoke(bet);
        var content = SerializeManager.SerializeObject(new List<MatchBetContent> { bet })!;
        return [("amount", stake), ("matchId", match.matchId), ("content", content)];
    }

    /// <summary>
    /// Splits at spaces, so "stage 20" runs as football, stage, 20.
    /// </summary>
    public void Direct(params string[] controls) => Array.ForEach(controls, control => Server.Run(["football", .. control.Split(' ')]));

    public async Task<List<MatchModelResponce>> List() => (await Ask<MatchListResponse>(SOCKET_COMMAND_MATCH_LIST, [])).list;

    /// <summary>Opens a match, or the first of the list.</summary>
    public async Task<MatchModelResponce> Look(int? match = null) =>
        await Ask<MatchModelResponce>(SOCKET_COMMAND_MATCH_INFO, new() { ["condition"] = $"{match ?? (await List())[0].matchId}" });

    /// <summary>
    /// Looks at the match again just before posting, so the bet carries the odds of this moment.
    /// </summary>
    public async Task<MatchBetResponse> Bet(GameRuleType type, int option, int stake, int? match = null)
    {
        var fields = Fields(await Look(match), type, option, stake);
        return (await App.Post<ResponseModelOfMatchBetResponse>(RequestPaths.GetMatchBettingUrl, fields)).data!;
    }

    public Task<List<MatchProjectListResponse>> Records(bool open) => Records(App, open);

    public static async Task<List<MatchProjectListResponse>> Records(TestApp app, bool open) =>
        (await app.Get<ResponseModelOfListOfMatchProjectListResponse>(
            RequestPaths.GetMatchTradeBetRecord, ("type", open ? 1 : 2), ("page", 0), ("limit", 20))).data!;

    public async Task<int> Draws(int match) =>
        (await App.Get<ResponseModelOfJackpotResponse>(RequestPaths.GetMatchJackpotInforUrl, ("id", match))).data!.myChance;

    public async Task<double> Coins() => (await App.Get<ResponseModelOfOauthResponseModel>(RequestPaths.GetTokenUrl)).data!.coin;

    public void Dispose() => Socket.Dispose();

    /// <summary>Pushes of the same command that are still under way are not the answer.</summary>
    private async Task<T> Ask<T>(int cmd, System.Text.Json.Nodes.JsonObject data) where T : class
    {
        // Lets the server finish its work and reads off what has arrived before asking. Those
        // pushes are dropped here, so a test that needs them must read them before it calls List,
        // Look or Bet.
        Server.Rest();
        await Socket.Received();
        return SerializeManager.DeserializeObject<T>((await Socket.Ask(cmd, data)).RetData)!;
    }
}
