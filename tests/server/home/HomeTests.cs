/*
 * Checks what the home page tells a player about locked games, news, promotions and adverts. Each
 * test starts its own server and reads the answers as the app would. The lock test is one sequence
 * in which the game is locked, refuses play, opens with time and pays its prize, so its steps
 * cannot be reordered.
 */
namespace Server.Tests.Home;

public class HomeTests
{
    [Fact]
    public async Task A_locked_game_opens_with_a_prize_that_is_paid_once()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        // Each call fetches the index again, so the lock state is the server's current one and not
        // a remembered copy.
        async Task<GameTipModel> Slots() =>
            (await app.Get<ResponseModelOfCommonIndexModel>(RequestPaths.GetCommonIndexUrl)).data!.gameTypes[2].secondGames![1];
        async Task<GameUnlockResponse> Open() =>
            (await app.Get<ResponseModelOfGameUnlockResponse>(RequestPaths.GetGameUnLockUrl, ("gameId", 5))).data!;
        Assert.Equal((0, 0), ((await Slots()).isLock, (await Slots()).unlock));

        server.Game.Controls.Run("lock", "slot", "football", "3");
        var played = (await app.Get<ResponseModelOfGameLockInfoResponse>(RequestPaths.GetGameLockInfoUrl, ("gameId", "Slot"))).data!;
        Assert.Equal((GameLockType.PlayGame, "Football", 3), (played.lockType, played.unlockPlayGameName, played.unlockGamePlayCount));

        // This lock replaces the one above and ends by time: after five minutes the game is open
        // and offers its prize. The early attempt to open it must not use that prize up.
        server.Game.Controls.Run("lock", "slot", "5");
        Assert.Equal(1, (await Slots()).isLock);
        Assert.Equal(0, (await Open()).result);
        Assert.Equal(400, (await TestApp.Refused(app.MakePost(RequestPaths.GetSlotMachineAwardUrl, ("coin", 200)))).Error.code);
        server.Time.Advance(TimeSpan.FromMinutes(5));
        var opened = await Slots();
        Assert.Equal((0, 1, 1000d), (opened.isLock, opened.unlock, opened.unlockPrizes[0].itemNum));

        // The 10,000 coins at the start and the prize of 1,000 make 11,000. The second request
        // returns the same balance, so repeating it pays nothing.
        Assert.Equal(11000, (await Open()).memberInfo!.coin);
        Assert.Equal(11000, (await Open()).memberInfo!.coin);
        Assert.Equal(0, (await Slots()).unlock);
    }

    [Fact]
    public async Task News_and_promotions_come_in_the_players_language()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        app.Language = "zh-CN";

        var news = (await app.Get<ResponseModelOfNewMissionListResponse>(RequestPaths.GetMissionUrl)).data!.Marquess;
        var parties = (await app.Get<ResponseModelOfPartyResponseModel>(RequestPaths.GetPartyUrl, ("limit", 20), ("page", 0))).data;
        var guests = (await app.Get<ResponseModelOfPartyResponseModel>(RequestPaths.GetPartyByTypeUrl, ("type", 2))).data;

        Assert.Equal(12, news.Count);
        Assert.EndsWith("金币", news[0].LightString);
        // Five reds bring 20,000 coins or a multiple, and three digits no less than 13,000.
        var wins = news.ConvertAll(static message => int.Parse(message.LightString![1..^3].Replace(",", "")));
        // The range in the parsing above drops the first character and the last three, two of
        // which are the Chinese word for coins. The commas go too, because int.Parse rejects them
        // by default.
        Assert.Equal((0, 0), (wins[3] % 20_000, wins[9] % 20_000));
        Assert.InRange(Math.Min(wins[4], wins[10]), 13_000, 240_000);
        Assert.Equal((3, ClickType.SlotBet), (parties.Count, parties[0].clickType));
        Assert.Single(guests);
        Assert.Equal("image/png", (await TestApp.Send(new(HttpMethod.Head, parties[0].imageUrl))).Content.Headers.ContentType!.MediaType);
        Assert.Equal(0, (await app.Get<ResponseModelOfAdvertDrawResponse>(RequestPaths.GetAdvertDrawUrl, ("location", 10))).data!.recordId);
    }
}
