/*
 * Tests how experience turns into levels, rewards and days of luck, and how stakes earn it. The
 * first test gives experience by control command, then moves the clock to collect the nightly
 * dividends that luck brings. Its local functions News and Dividend also report the answer as
 * shown, without which the same news would be told again. The second test earns experience by
 * spinning until it meets the daily limit.
 */
namespace Server.Tests.Social;

public class LevelTests
{
    [Fact]
    public async Task A_reached_level_is_rewarded_once_and_makes_lucky()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        async Task<UserLevelModel> Level() => (await app.Get<ResponseModelOfUserLevelModel>(RequestPaths.GetMyLevelUrl)).data!;
        async Task<LevelUpNoticeResponse> News() =>
            app.Show((await app.Get<ResponseModelOfLevelUpNoticeResponse>(RequestPaths.GetLevelUpNoticeUrl)).data!);
        async Task<double> Dividend() =>
            app.Show((await app.Get<ResponseModelOfDividendRecordModel>(RequestPaths.GetYesterdayADDividend)).data!).amount;

        var levels = (await app.Get<ResponseModelOfListOfUserLevelConfigModel>(RequestPaths.GetLevelListUrl)).data;
        // Levels are numbered from 0 without a gap, so a level is also its place in the list.
        Assert.Equal(Enumerable.Range(0, levels.Count), levels.Select(level => level.level));
        Assert.Equal((0, 0), ((await Level()).level, (await News()).level));

        server.Game.Controls.Run("exper", "1000");
        var level = await Level();
        Assert.Equal((4, 1000, 1500), (level.level, level.levelExper, level.nextLevelExpert));
        var news = await News();
        Assert.Equal((4, 1000, LuckyType.TempLucky), (news.level, news.goldReward, news.currentLuckyManType));
        Assert.True(news.luckyManEndAt > 0);
        // The call before reported the news as shown, so nothing is left to tell.
        Assert.Equal(0, (await News()).level);
        var center = (await app.Get<ResponseModelOfAccountCenterResponseModel>(RequestPaths.GetUserCenterUrl)).data!;
        // 10,000 + 1,000 coins and 1 + 0.1 dollars: the level pays in both.
        Assert.Equal((11000, 1.1), (center.coin, center.money));

        Assert.Equal(0, await Dividend());
        server.Time.Advance(TimeSpan.FromDays(1));
        // The calls run from left to right: the first tells of one night at 0.05, the second finds
        // nothing new.
        Assert.Equal((0.05, 0), (await Dividend(), await Dividend()));
        Assert.Equal(0.05, (await app.Get<ResponseModelOfYesterdayDividendModel>(RequestPaths.GetMyDividend)).data!.amount);
        server.Time.Advance(TimeSpan.FromDays(8));
        // All seven nights are paid and told, though he was not here for them, and his luck is over.
        Assert.Equal((0.3, 0), (await Dividend(), await Dividend()));
        // 1.1 + 7 × 0.05 = 1.45. One night was told before and six make up the 0.3, though eight
        // more days have passed.
        Assert.Equal(1.45, (await app.Get<ResponseModelOfAccountCenterResponseModel>(RequestPaths.GetUserCenterUrl)).data!.money);
        var lucky = await app.Get<ResponseModelOfListOfBecomeLuckyRecordModel>(RequestPaths.GetLevelRecordUrl, ("count", 50));
        Assert.Equal(app.User.uid, lucky.data[0].uid);
    }

    [Fact]
    public async Task Stakes_bring_experience_and_only_so_much_a_day()
    {
        await using var server = await TestServer.Start(new() { ["slots:stakes"] = "[50, 200, 1000]", ["levels:mostExperPerDay"] = "10" });
        var app = await server.SignIn();
        // The second number is the total after the spin. 200 coins bring 2 and 1,000 bring 5, so 7
        // + 5 is cut to 10 and the next stake adds nothing.
        foreach (var (stake, exper) in new[] { (50, 0), (200, 2), (1000, 7), (1000, 10), (1000, 10), (1000, 15) })
        {
            // The last row alone exceeds 10; it needs a new day, on which 5 more make 15.
            if (exper > 10)
                server.Time.Advance(TimeSpan.FromDays(1));
            await app.Post<ResponseModelOfSlotsRequestResponse>(RequestPaths.GetSlotMachineAwardUrl, ("coin", stake));
            Assert.Equal(exper, (await app.Get<ResponseModelOfUserLevelModel>(RequestPaths.GetMyLevelUrl)).data!.exper);
        }
    }
}
