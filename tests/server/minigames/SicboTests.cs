/*
 * Plays sic bo over sockets against a started server whose clock moves only when a test passes
 * time. Command 100 returns the round, 101 places a bet on it, and 102 is the push that shows the
 * throw. Bets name their line one higher than the constants in SicboRules, hence the + 1
 * throughout.
 */
using Corvane;
using Qel.Protocol.Rules;
using Qel.Protocol.Sockets;
using static Server.Tests.Rooms.Table;

namespace Server.Tests.MiniGames;

public class SicboTests
{
    [Fact]
    public async Task The_throw_is_on_no_line_until_bets_have_closed()
    {
        await using var server = await TestServer.Start();
        using var socket = await server.Enter(RoomId.SicBo, await server.SignIn());
        // The throw is set before the round is asked for, so a leak would show in the pushes or in
        // lastOpenCodes.
        server.Game.Controls.Run("sicbo", "136");
        var round = Round(await socket.Ask(100));

        // The clock has run out, and a bet that was on its way is still taken.
        server.Pass(TimeSpan.FromSeconds(20.5));
        Assert.DoesNotContain(await socket.Received(), push => push.Cmd is 102 or 103);
        Assert.Equal(round.lastOpenCodes, Round(await socket.Ask(100)).lastOpenCodes);
        Assert.Equal(200, (await socket.Ask(101, Bet(round, SicboRules.FirstTotal + 6 + 1))).RetCode);

        server.Pass(TimeSpan.FromSeconds(1));
        var shown = Round((await socket.Received()).Single(push => push.Cmd == 102));
        // The list keeps its length: the oldest throw drops out and the new one joins at the end.
        Assert.Equal([.. round.lastOpenCodes[1..], "1|3|6"], shown.lastOpenCodes);
        // 1 + 3 + 6 = 10 is the total he bet on. 10,000 - 100 + 750 = 10,650.
        Assert.Equal((750, 10_650), (shown.bonus, shown.coin));
        Assert.Equal(400, (await socket.Ask(101, Bet(round, SicboRules.Small + 1))).RetCode);
    }

    [Theory]
    [InlineData(SicboRules.Odd, SicboRules.Even)]
    [InlineData(SicboRules.Even, SicboRules.Odd)]
    [InlineData(SicboRules.Small, SicboRules.Big)]
    [InlineData(SicboRules.Big, SicboRules.Small)]
    public async Task A_stake_closes_the_other_side_for_its_player_only(int side, int opposite)
    {
        await using var server = await TestServer.Start();
        using var mine = await server.Enter(RoomId.SicBo, await server.SignIn());
        using var his = await server.Enter(RoomId.SicBo, await server.SignIn());
        var round = Round(await mine.Ask(100));
        await his.Ask(100);

        await mine.Ask(101, Bet(round, side + 1));
        Assert.Contains("other side", (await mine.Ask(101, Bet(round, opposite + 1))).RetMsg);
        // 10,000 - 2 * 100: the refused bet between the two cost nothing, and his own side stays
        // open to him.
        Assert.Equal(9800, (long)(await mine.Ask(101, Bet(round, side + 1))).RetData!["coin"]!);
        Assert.Equal(200, (await his.Ask(101, Bet(round, opposite + 1))).RetCode);
    }

    private static ResponseEntrySicboModel Round(SocketReply reply) =>
        SerializeManager.DeserializeObject<ResponseEntrySicboModel>(reply.RetData)!;
}
