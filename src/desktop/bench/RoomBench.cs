using Corvane;
using Qel.Brenlo;
using Qel.Protocol;
using Qel.Protocol.Sockets;

namespace Desktop;

/// <summary>Measures what a full game room costs the frames: the bets of fifty players, each in the form that the room sends.</summary>
internal sealed class RoomBench() : SocketClient(new SocketHost())
{
    private const int Players = 50;
    private static readonly string Bet = SocketReply.Write(SocketCommandID.SOCKET_COMMAND_TEAM_BET, new ResponseNFLOtherPlayerBetModel { uid = 1 });

    private int received;

    /// <summary>The milliseconds that a frame takes longer when all of them bet at once.</summary>
    public static double Crowd(Stage stage)
    {
        AppObserver.S_Instance.InitialedAppObserver();
        var room = new RoomBench();
        room.AddNotifyCallback(SocketCommandID.SOCKET_COMMAND_TEAM_BET, (data, _, _) => room.received += SerializeManager.DeserializeObject<ResponseNFLOtherPlayerBetModel>(data) is null ? 0 : 1, 0);
        var quiet = Bench.Quickest(stage.Frame, static () => { });
        var busy = Bench.Quickest(stage.Frame, room.PlaceBets);
        return room.received > 0 ? (busy - quiet).TotalMilliseconds : throw new Fault("No bet has arrived.");
    }

    public override void RequestEntrySocket(bool isShowMask) { }

    protected override void OnBeginListenSocket() { }

    protected override void OnEndListenSocket() { }

    private void PlaceBets()
    {
        for (var player = 0; player < Players; player++)
            ProcessOneMsg(Bet);
    }
}
