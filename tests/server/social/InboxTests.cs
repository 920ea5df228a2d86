/*
 * Tests the inbox and the feedback form on a server started anew for each test, with requests sent
 * as a player's app would send them. Messages come from the "messages" control command, so a test
 * signs its player in and runs the command before it reads the list. The list is newest first, and
 * the second test names messages by their ids. Feedback is checked on disk, in a folder named
 * after the player's uid.
 */
using System.Net;
using SkiaSharp;

namespace Server.Tests.Social;

public class InboxTests
{
    [Fact]
    public async Task A_prize_is_paid_once_and_only_to_its_owner()
    {
        await using var server = await TestServer.Start();
        var (stranger, owner) = (await server.SignIn(), await server.SignIn());
        server.Game.Controls.Run("messages", "2", "500");
        var id = ("id", (await owner.Get<ResponseModelOfListOfMessageDetailModel>(RequestPaths.GetMessageListUrl)).data[0].id);

        await TestApp.Refused(stranger.MakeGet(RequestPaths.GetMessageDeailUrl, id));
        await TestApp.Refused(stranger.MakeGet(RequestPaths.GetMessageReceiveAwardUrl, id));
        // The stranger's delete-all is answered normally, yet it must leave the owner's messages
        // alone, or the claims below would fail.
        await stranger.Get<ResponseEmpty>(RequestPaths.GetMessageDeleteAllUrl);
        // The second claim is answered like the first instead of being refused, and the balance
        // stays at 10,000 + 500.
        for (var claim = 0; claim < 2; claim++)
        {
            server.Time.Advance(TimeSpan.FromMinutes(1));
            var paid = await owner.Get<ResponseModelOfExtraMemberInfo>(RequestPaths.GetMessageReceiveAwardUrl, id);
            Assert.Equal(10_500, paid.data!.memberInfo!.coin);
        }
        var message = await owner.Get<ResponseModelOfMessageDetailModel>(RequestPaths.GetMessageDeailUrl, id);
        Assert.Equal(UserMsgStatus.Received, message.data!.status);
        // Two messages were sent and one has been claimed and opened, so one still counts.
        Assert.Equal(1, (await owner.Get<ResponseModelOfBadgeModel>(RequestPaths.GetNoticeBadgeUrl)).data!.messageNum);
    }

    [Fact]
    public async Task Waiting_prizes_are_deleted_only_with_the_players_consent()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        async Task<List<long>> Messages()
        {
            var list = await app.Get<ResponseModelOfListOfMessageDetailModel>(RequestPaths.GetMessageListUrl);
            return list.data.ConvertAll(static message => message.id);
        }
        server.Game.Controls.Run("messages", "5", "500");
        await app.Get<ResponseModelOfExtraMemberInfo>(RequestPaths.GetMessageReceiveAwardUrl, ("id", 2));
        // Ids now run from 1 to 6: five with a prize, of which 2 is claimed, and a sixth without
        // one.
        server.Game.Controls.Run("messages", "1");

        // Without a range the request removes what holds no waiting prize: 2, already claimed, and
        // 6.
        await app.Get<ResponseEmpty>(RequestPaths.GetMessageDeleteAllUrl);
        Assert.Equal([5, 4, 3, 1], await Messages());

        // He was asked about two of them; another lay on a later page, and one has come since.
        await app.Get<ResponseEmpty>(RequestPaths.GetMessageDeleteAllUrl, ("prizesFrom", 3), ("prizesTo", 4));
        // Both ends of the range count, so 3 and 4 go while 5 and 1 stay.
        Assert.Equal([5, 1], await Messages());
    }

    [Fact]
    public async Task Feedback_is_kept_whole_or_not_at_all_and_ends_with_the_account()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        using var bitmap = new SKBitmap(40, 20);
        var picture = bitmap.Encode(SKEncodedImageFormat.Jpeg, 80).ToArray();
        // Builds a new request at each call, since an HttpRequestMessage can't be sent twice.
        Task<HttpRequestMessage> Feedback(params byte[][] files) =>
            app.MakeUpload(RequestPaths.SendFeedbackUrl, files, ("email", "mira@example.org"), ("content", "More dice, please"));
        var folder = Path.Combine(server.Folder, "feedback", $"{app.User.uid}");

        // A good picture comes first, so that saving files one by one would leave it behind; the
        // folder check below would catch that.
        Assert.Contains("can't read", (await TestApp.Refused(await Feedback(picture, "no picture"u8.ToArray()))).Error.message);
        // 4 << 20 is 4,194,304 bytes. They follow a readable picture, so that the size is the
        // reason for the refusal.
        Assert.Contains("too large", (await TestApp.Refused(await Feedback([.. picture, .. new byte[4 << 20]]))).Error.message);
        await TestApp.Refused(await Feedback(picture, picture, picture, picture));
        Assert.False(Directory.Exists(folder));

        Assert.Equal(HttpStatusCode.OK, (await TestApp.Send(await Feedback(picture, picture, picture))).StatusCode);
        // GetFiles promises no order. Ordinal sorting puts '-' before '.', so the pictures come
        // before 1.txt.
        var files = Directory.GetFiles(folder).Select(Path.GetFileName).Order(StringComparer.Ordinal);
        Assert.Equal(["1-1.png", "1-2.png", "1-3.png", "1.txt"], files);
        Assert.Equal("From: mira@example.org\n\nMore dice, please\n", File.ReadAllText(Path.Combine(folder, "1.txt")));

        await app.Post<ResponseEmpty>(RequestPaths.GetAccountDeleteUrl);
        Assert.False(Directory.Exists(folder));
    }
}
