using System.Diagnostics;
using System.Text.Json.Nodes;
using Corvane;
using Engine;
using Qel.Brenlo;
using Qel.Protocol;
using Server;
using static Qel.Protocol.SocketCommandID;

namespace Tools;

/// <summary>
/// Measures the frames beside a full room: a real server in this process, fifty simulated players and this one betting every
/// second, and the home page drawn anew in every frame. The frames don't wait for the server, as in the window.
/// </summary>
internal sealed class RoomBench(SocketHost room) : SocketClient(room)
{
    private const int Players = 50;
    private const int FrameRate = 30;
    private const int RoundFrames = 12 * FrameRate;
    private const int Rounds = 4;

    private ResponseEntrySicboModel? round;
    private int ownBets;
    private int otherBets;

    /// <summary>The slowest frame of a round with the longest stop for garbage on top, in thirtieths of a second.</summary>
    public static double SlowestFrame(Stage stage) =>
        SignedIn(stage, server => new RoomBench(server.Addresses.Rooms[RoomId.Information]).Play(stage));

    /// <summary>Measures something as a guest of a server of its own.</summary>
    public static double SignedIn(Stage stage, Func<GameServer, double> measure)
    {
        var folder = Directory.CreateTempSubdirectory("brenlo-bench-").FullName;
        var server = GameServer.Start(new()
        {
            Data = folder,
            Assets = AssetFolder.Root,
            Time = Clock.Provider,
            UseFreePorts = true,
            Tossers = Players,
            Log = Log.Error,
        }).Result;
        try
        {
            SignIn(stage, server);
            return measure(server);
        }
        finally
        {
            StopAllSocket(true);
            server.DisposeAsync().AsTask().Wait();
            Directory.Delete(folder, true);
        }
    }

    public override void RequestEntrySocket(bool isShowMask) => SendRequest(new() { Cmd = SOCKET_COMMAND_GAME_IN }, OnRound, 10);

    protected override void OnBeginListenSocket()
    {
        AddNotifyCallback(SOCKET_COMMAND_GAME_DATA, OnRound, 0);
        AddNotifyCallback(SOCKET_COMMAND_TEAM_BET, OnOtherBet, 0);
    }

    protected override void OnEndListenSocket()
    {
        RemoveNotifyCallback(SOCKET_COMMAND_GAME_DATA, OnRound);
        RemoveNotifyCallback(SOCKET_COMMAND_TEAM_BET, OnOtherBet);
    }

    private static void SignIn(Stage stage, GameServer server)
    {
        Session.Introduce(server);
        UnityNetworkManager.InitialedUnityNetworkManager();
        AppObserver.S_Instance.InitialedAppObserver();
        OauthResponseModel? guest = null;
        Dictionary<string, string>? fields = new() { ["userType"] = $"{(int)LoginType.LOGIN_TYPE_TOURISTS}" };
        var url = HttpProtocolUrls.MakePostUrl(HttpProtocolUrls.PreServeTraderHostUrl, HttpProtocolUrls.LoginOauthUrl, ref fields);
        UnityNetworkManager.RequestPostDic<ResponseModelOfOauthResponseModel>(url, fields, (reply, _) => guest = reply?.data, false);
        OauthDataMgr.SaveUserInfoData(stage.Await(() => guest) ?? throw new Fault("The server lets no guest in."));
        UnityNetworkManager.UpdateToken(OauthDataMgr.GetAuthorzationToken());
    }

    private double Play(Stage stage)
    {
        using var page = new PageBench(stage);
        StartSocketPlay();
        RequestEntrySocket(false);
        _ = stage.Await(() => round) ?? throw new Fault("The room lets nobody in.");

        // The server does the same at the same frame of every round; of those the quickest had the least of other programs in it.
        var quickest = Enumerable.Repeat(TimeSpan.MaxValue, RoundFrames).ToArray();
        var longestStop = TimeSpan.Zero;
        for (var frame = 0; frame < Rounds * RoundFrames; frame++)
        {
            var start = Stopwatch.GetTimestamp();
            var stopped = GC.GetTotalPauseDuration();
            if (frame % FrameRate == 0)
                Bet();
            stage.Hurry();
            page.Show($"{frame} frames, {otherBets} bets");
            quickest[frame % RoundFrames] = new[] { quickest[frame % RoundFrames], Stopwatch.GetElapsedTime(start) }.Min();
            longestStop = new[] { longestStop, GC.GetTotalPauseDuration() - stopped }.Max();
        }
        if (otherBets < Rounds * Players * 9 || ownBets < Rounds * 8)
            throw new Fault($"The room has not kept up: {otherBets} bets of the others, {ownBets} of the player.");
        return (quickest.Max() + longestStop).TotalSeconds * FrameRate;
    }

    private void Bet() => SendRequest(new()
    {
        Cmd = SOCKET_COMMAND_GAME_BET,
        Data = new()
        {
            ["issue"] = round!.issue,
            ["round"] = round.round,
            ["option"] = 1,
            ["betLevel"] = 1,
            ["betAmount"] = round.betLevels[0],
        },
    }, (_, _, code) => ownBets += code == SOCKET_CODE_SUCCESS ? 1 : 0, 10);

    private void OnRound(JsonNode? data, string? message, int code) =>
        round = SerializeManager.DeserializeObject<ResponseEntrySicboModel>(data);

    private void OnOtherBet(JsonNode? data, string? message, int code) =>
        otherBets += SerializeManager.DeserializeObject<ResponseSicboBetModel>(data) is null ? 0 : 1;
}
