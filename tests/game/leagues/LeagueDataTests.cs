/*
 * Tests the league data managers without any page: how players are seated in Top10Players and how
 * the signed-in player's win is booked. Seats depend on VIP status, experience and the kind of
 * league, and an empty seat is null. The player with the uid Self is signed in first, because the
 * managers treat that uid differently from others.
 */
namespace Game.Tests.Leagues;

public class LeagueDataTests : AppWorld
{
    private const long Self = 77;

    public LeagueDataTests() => OauthDataMgr.SaveUserInfoData(new() { uid = Self, coin = 1000 });

    /// <summary>
    /// V is a VIP, g another player and - an empty seat. The cup has 10 seats and the NFL 20, the
    /// last five of which VIPs cannot take: of 18 VIPs and 10 others, 15 and 5 are seated.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 0, "-----")]
    [InlineData(false, 0, 3, "-----ggg")]
    [InlineData(false, 3, 20, "VVV--ggggggggggggggg")]
    [InlineData(false, 18, 10, "VVVVVVVVVVVVVVVggggg")]
    [InlineData(true, 3, 8, "VVV--ggggg")]
    [InlineData(true, 12, 1, "VVVVVVVVVV")]
    public void VIPs_have_the_first_five_seats_to_themselves(bool isCup, int vips, int others, string seats)
    {
        LeagueDataMgr data = isCup ? new VirtualCupDataMgr() : new NFLDataMgr();

        // The lowest uids are the ordinary players, so VIPs arrive last and must be moved to the
        // front.
        data.SavePlayers([.. Enumerable.Range(1, vips + others).Select(uid => Player(uid, isVip: uid > others))]);

        Assert.Equal(seats,
            string.Concat(data.Top10Players.Select(static player => player is null
                ? '-'
                : player.UserIdentity == UserIdentity.Vip
                ? 'V'
                : 'g')));
    }

    [Fact]
    public void Seats_follow_experience_as_players_come_and_go()
    {
        var data = new NFLDataMgr();
        var keepsSelf = new NBADataMgr();
        List<ResponseVirtualCupPlayerModel> players =
        [
            Player(1, true, 50),
            Player(2, true, 10),
            Player(4, exper: 5),
            Player(3, exper: 5),
            Player(Self),
        ];
        data.SavePlayers(players);
        keepsSelf.SavePlayers(players);

        data.UpdatePlayerEntry(Player(5, exper: 1));
        // Player 3 is already seated, so this must update the entry and move it behind player 4,
        // not add a second one.
        data.UpdatePlayerEntry(Player(3, exper: 9));
        data.UpdatePlayerEntry(Player(Self));
        data.UpdatePlayerLeave(2);

        // Experience rises from left to right within both groups: 1, 5, 9 for the players 5, 4, 3.
        // The NFL leaves out the player's own entry, while the NBA seats it. There, players 3 and
        // 4 tie at 5 and the lower uid goes first.
        Assert.Equal([1, null, null, null, null, 5, 4, 3], data.Top10Players.Select(static player => player?.uid));
        Assert.Equal([2, 1, null, null, null, Self, 3, 4], keepsSelf.Top10Players.Select(static player => player?.uid));
    }

    [Fact]
    public void Only_the_first_win_of_the_player_counts_and_a_round_without_one_forgets_it()
    {
        var data = new MLBDataMgr();

        data.SavePlayerWinMessage([Win(1, 900), Win(Self, 180), Win(Self, 500)]);
        // Of the player's wins, 180 is added to the 1000 coins and the later 500 is ignored.
        Assert.Equal((180, 1180), (data.WinAmount, OauthDataMgr.UserConin));

        // Resets the win to 0 but leaves the coins already paid.
        data.SavePlayerWinMessage([Win(1, 900)]);
        Assert.Equal((0, 1180), (data.WinAmount, OauthDataMgr.UserConin));
    }

    public override void Dispose()
    {
        // The account is static, so it is cleared before the base class takes its world down.
        OauthDataMgr.SaveUserInfoData(null);
        base.Dispose();
    }

    private static ResponseVirtualCupPlayerModel Player(long uid, bool isVip = false, long exper = 0) =>
        new() { uid = uid, exper = exper, UserIdentity = isVip ? UserIdentity.Vip : UserIdentity.General };

    private static ResponseNFLWinPlayerModel Win(long uid, int bonus) => new() { uid = uid, bonus = bonus };
}
