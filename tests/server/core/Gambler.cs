using System.Net;
using Corvane;
using Qel.Protocol.Sockets;
using Server.Tests.Rooms;

namespace Server.Tests;

/// <summary>Claims, spins and bets in a room as fast as he can, and keeps his own account of what the server has told him.</summary>
internal sealed class Gambler
{
    public const int Stake = 100;

    private readonly Dictionary<HostRole, string> bases = [];
    private readonly TestApp app;
    private TestSocket? room;
    private HttpRequestMessage? answeredSpin;
    private HttpRequestMessage? unansweredSpin;

    public Gambler(string device) => app = new TestApp(bases, TimeProvider.System, device);

    public long Uid => app.User.uid;

    public int Claims { get; private set; }

    public int Spins { get; private set; }

    public int RoomBets { get; private set; }

    /// <summary>Those that the room has neither taken nor refused before it died.</summary>
    public int UnansweredRoomBets { get; private set; }

    /// <summary>The coins that the room has announced as his.</summary>
    public long RoomWins { get; private set; }

    /// <summary>Comes to a server that has started, sends his last spins and claims again, and gives his coins as it tells them.</summary>
    public async Task<long> Arrive(Victim.Doors doors)
    {
        bases[HostRole.Trading] = doors.Bases[HostRole.Trading];
        if (Uid == 0)
            await app.SignIn();
        if (answeredSpin is not null)
            Assert.Equal(HttpStatusCode.Conflict, await SendAgain(answeredSpin));
        if (unansweredSpin is not null)
        {
            Assert.Contains(await SendAgain(unansweredSpin), new[] { HttpStatusCode.OK, HttpStatusCode.Conflict });
            CountSpin();
        }
        await Claim(0);
        await Claim(Claims);
        room?.Dispose();
        room = await TestSocket.Connect(doors.Rooms[RoomId.SicBo], doors.RootCertificate, app);
        return (long)SerializeManager.DeserializeObject<AccountMemberInfo>((await room.Ask(107)).RetData)!.coin;
    }

    /// <summary>Goes on until the server is gone.</summary>
    public async Task Play()
    {
        try
        {
            while (true)
            {
                await Claim(Claims);
                await Spin();
                await BetInRoom();
            }
        }
        catch (Exception fault) when (fault is HttpRequestException or IOException or System.Net.Sockets.SocketException)
        {
            // Killed.
        }
    }

    private async Task Claim(int task)
    {
        var reply = await app.Get<ResponseModelOfAccountMemberInfo>(RequestPaths.MissionReceive_DoubleUrl, ("recordId", task));
        Assert.Equal(500, reply.data!.items!.Single().ItemNum);
        Claims = Math.Max(Claims, task + 1);
    }

    private async Task Spin()
    {
        var spin = app.MakePost(RequestPaths.GetSlotMachineAwardUrl, ("coin", Stake));
        unansweredSpin = await TestApp.Copy(spin);
        Assert.Equal(HttpStatusCode.OK, (await TestApp.Send(spin)).StatusCode);
        CountSpin();
    }

    private void CountSpin() => (answeredSpin, unansweredSpin, Spins) = (unansweredSpin, null, Spins + 1);

    private async Task<HttpStatusCode> SendAgain(HttpRequestMessage spin)
    {
        var copy = await TestApp.Copy(spin);
        copy.RequestUri = new Uri(bases[HostRole.Trading] + RequestPaths.GetSlotMachineAwardUrl.Path);
        return (await TestApp.Send(copy)).StatusCode;
    }

    private async Task BetInRoom()
    {
        var round = SerializeManager.DeserializeObject<ResponseEntrySicboModel>((await room!.Ask(100, before: Hear)).RetData)!;
        UnansweredRoomBets++;
        var answer = await room.Ask(101, Table.Bet(round, CoinToss.Heads), before: Hear);
        UnansweredRoomBets--;
        RoomBets += answer.RetCode == 200 ? 1 : 0;
    }

    private void Hear(SocketReply push)
    {
        if (push.Cmd == 103)
        {
            var wins = SerializeManager.DeserializeObject<ResponseSicboWinModel>(push.RetData)!.msgs;
            RoomWins += wins.Where(win => win.uid == Uid).Sum(static win => win.bonus);
        }
    }
}
