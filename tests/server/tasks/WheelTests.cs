/*
 * Tests the prize wheels from two sides. The first tests spin over the app's requests, with
 * sectors fixed through the game controls, and check how many spins are left and what they pay.
 * The last draws the wheel's picture without a server and checks that the turn which the app makes
 * for a sector brings that sector under the pointer. Sectors are numbered from 1 in both.
 */
using Server.Tasks;
using SkiaSharp;

namespace Server.Tests.Tasks;

public sealed class WheelTests
{
    private static async Task<CommonIndexModel> Index(TestApp app) =>
        (await app.Get<ResponseModelOfCommonIndexModel>(RequestPaths.GetCommonIndexUrl)).data!;

    /// <summary>
    /// Moves the clock 15 seconds on before it asks, so spins in a row are never made at the same
    /// moment.
    /// </summary>
    private static async Task<AccountMemberInfo> Spin(TestServer server, TestApp app, OpenTurnableType kind)
    {
        server.Time.Advance(TimeSpan.FromSeconds(15));
        return (await app.Get<ResponseModelOfNewMissionWithMemberResponse>(
            RequestPaths.MissionTurnReceive, ("type", (int)kind))).data!.memberInfo!;
    }

    [Fact]
    public async Task Each_kind_of_spin_runs_out()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        async Task<string?> Refusal(OpenTurnableType kind) =>
            (await TestApp.Refused(app.MakeGet(RequestPaths.MissionTurnReceive, ("type", (int)kind)))).Error.message;
        await Index(app);
        server.Game.Controls.Run("wheel", "1");

        // Sector 1 pays 5,000 coins here, on top of the 10,000 that a guest starts with.
        Assert.Equal(15_000, (await Spin(server, app, OpenTurnableType.Free)).coin);
        Assert.StartsWith("No spins left", await Refusal(OpenTurnableType.Free));
        Assert.Equal("Your next spin isn't ready yet.", await Refusal(OpenTurnableType.Online));

        server.Time.Advance(TimeSpan.FromMinutes(15));
        // The app reports its time online in seconds: 900 are the 15 minutes that the clock has
        // just moved. After that the online spins, refused before, can be taken.
        await app.Post<ResponseEmpty>(RequestPaths.PostCommonAccessLogUrl, ("time", 900));
        List<(int, int)> counts = [];
        foreach (var kind in Enumerable.Repeat(OpenTurnableType.Online, 3).Concat(Enumerable.Repeat(OpenTurnableType.Advert, 3)))
        {
            await Spin(server, app, kind);
            var index = await Index(app);
            counts.Add((index.onlineReceiveCount, index.advertReceiveCount));
        }
        // The online count stops at 1 after the third spin, although the online spins are used up,
        // and falls to 0 together with the last advert spin.
        Assert.Equal([(2, 3), (1, 3), (1, 3), (1, 2), (1, 1), (0, 0)], counts);
        Assert.StartsWith("No spins left", await Refusal(OpenTurnableType.Advert));
    }

    [Fact]
    public async Task The_surprise_wheel_pays_once_for_each_offer_and_the_sign_in_wheel_once_a_day()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        Assert.Equal(400, (await TestApp.Refused(app.MakeGet(RequestPaths.UserTurnDrawUrl, ("type", 1)))).Error.code);
        // The results are used in the order they are set: the sign-in wheel stops at 2 and brings
        // the surprise offer, and the surprise wheel then stops at 1. Spinning in the other order
        // would be refused, as before the offer.
        server.Game.Controls.Run("wheel", "2", "surprise");
        server.Game.Controls.Run("wheel", "1");

        server.Time.Advance(TimeSpan.FromSeconds(15));
        await app.Get<ResponseModelOfSignResponseModel>(RequestPaths.UserSignUrl, ("url", ""), ("combo", 0));
        var waiting = (await app.Get<ResponseModelOfBadgeModel>(RequestPaths.GetNoticeBadgeUrl)).data!.NewMissionNum;
        var signed = (await app.Get<ResponseModelOfSignResponseModel>(RequestPaths.UserSignTurnDrawUrl)).data!;
        var surprise = (await app.Get<ResponseModelOfAccountMemberInfo>(RequestPaths.UserTurnDrawUrl, ("type", 1))).data!;

        Assert.Equal(1, waiting); // the spin, once he has checked in
        Assert.Equal((2, 8, 1, 1), (signed.itemIndex, signed.ItemCount, signed.signInfo!.todaySign, signed.signInfo.todayTurnDraw));
        // The two spins together have brought 5,300 coins; checking in pays none by itself.
        Assert.Equal((1, 15_300), (surprise.itemIndex, surprise.coin));
        server.Time.Advance(TimeSpan.FromSeconds(15));
        Assert.StartsWith("You've had today's spin", (await TestApp.Refused(app.MakeGet(RequestPaths.UserSignTurnDrawUrl))).Error.message);
        Assert.StartsWith("No spins left", (await TestApp.Refused(app.MakeGet(RequestPaths.UserTurnDrawUrl, ("type", 1)))).Error.message);
    }

    [Theory]
    [InlineData(8, false)]
    [InlineData(12, false)]
    [InlineData(8, true)]
    [InlineData(12, true)]
    public void Turned_as_the_app_turns_it_the_picture_has_the_paid_sector_under_the_pointer(int count, bool isSurprise)
    {
        using var recorder = new SKPictureRecorder();
        // Plain squares stand for the icons, so one pixel tells which prize is there: green for
        // dollars, red for anything else. The recorder is shared, but each icon ends its own
        // recording before the next begins.
        SKPicture Icon(BusiType kind)
        {
            var paint = new SKPaint { Color = kind == BusiType.Dollar ? SKColors.Green : SKColors.Red };
            recorder.BeginRecording(new SKRect(0, 0, 10, 10)).DrawRect(0, 0, 10, 10, paint);
            return recorder.EndRecording();
        }

        for (var sector = 1; sector <= count; sector++)
        {
            using var seen = new SKBitmap(WheelPicture.Size, WheelPicture.Size);
            using var canvas = new SKCanvas(seen);
            // The turn has to be set before painting, as it applies only to what is drawn
            // afterwards. With 8 sectors, sector 3 needs -90 degrees; the surprise wheel starts
            // half a turn away, so there it is -270.
            canvas.RotateDegrees(-((sector - 1) * 360f / count + (isSurprise ? 180 : 0)), WheelPicture.Size / 2, WheelPicture.Size / 2);
            List<Amount> prizes = [.. Enumerable.Range(1, count).Select(number => number == sector ? Amount.Cents(5) : Amount.Coins(200))];
            new WheelPicture(prizes, isSurprise ? WheelPicture.Surprise : WheelPicture.Violet, Icon).Paint(canvas);

            // The pointer is at the top middle; a fifth of the way down lies on the icon of the
            // sector below it.
            Assert.Equal(SKColors.Green, seen.GetPixel(WheelPicture.Size / 2, WheelPicture.Size / 5));
        }
    }
}
