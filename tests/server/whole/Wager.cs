using Qel.Protocol.Rules;
using Server.Tests.Leagues;
using Server.Tests.Rooms;
using static Server.Tests.TestSocket;

namespace Server.Tests.Whole;

/// <summary>A player's stakes in one round of a betting room, and the wins that can come of them.</summary>
internal sealed record Wager(GameId Game, long Uid, Diary Diary, TestSocket Socket, long Coins, long[] Outcomes) : IDisposable
{
    private const int Enter = 100, PlaceBet = 101, Wins = 103, Leave = 999;

    public static readonly (GameId Game, RoomId Room)[] Rooms =
    [
        (GameId.SicBo, RoomId.SicBo),
        (GameId.AmericanFootballCup, RoomId.Nfl),
        (GameId.BasketballCup, RoomId.Nba),
        (GameId.BaseballCup, RoomId.Mlb),
        (GameId.SuperCup, RoomId.VirtualCup),
    ];

    /// <summary>Bets on a small throw, or on both teams of the first pairing.</summary>
    public static async Task<Wager> Place(GameId game, long uid, Diary diary, TestSocket socket)
    {
        var entry = await socket.Ask(Enter);
        if (game == GameId.SicBo)
        {
            Assert.Equal(200, (await socket.Ask(PlaceBet, Table.Bet(Read<ResponseEntrySicboModel>(entry), SicboRules.Small + 1))).RetCode);
            diary.Staked(game, 100);
            return new(game, uid, diary, socket, 100, [0, (long)(100 * SicboRules.Pays[SicboRules.Small])]);
        }

        var round = Read<ResponseEntryNFLModel>(entry);
        var teams = round.teamList[..2];
        foreach (var team in teams)
            Assert.Equal(200, (await socket.Ask(PlaceBet, LeagueTests.Bet(round, team))).RetCode);
        diary.Staked(game, 200);
        return new(game, uid, diary, socket, 200, [.. teams.Select(static team => (long)(100 * (decimal)team.odds))]);
    }

    /// <summary>Hears the result of the round, which is told once, and leaves the room.</summary>
    public async Task HearResult()
    {
        var told = Read<ResponseNFLWinModel>(Assert.Single(await Socket.Received(), static push => push.Cmd == Wins));
        long win = told.msgs.SingleOrDefault(winner => winner.uid == Uid)?.bonus ?? 0;
        Assert.Contains(win, Outcomes);
        Diary.Won(Game, win);
        await Socket.Send(Leave);
        await Socket.Received();
    }

    public void Dispose() => Socket.Dispose();
}
