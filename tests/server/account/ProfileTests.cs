/*
 * Plays through what a player can do with his profile on a running test server: link a phone or a
 * mail address, change name and picture, wear a frame, and delete the account. Each test starts a
 * server of its own, signs in one or more apps and sends the requests that the app would send.
 * What the server sends out by mail is read from Controls.Outbox, and its clock moves by
 * Time.Advance. The helpers at the end send pictures, open links and read the profile anew, so
 * that the checks see what the server has kept and not what the app remembers.
 */
using System.Net;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Server.Tests.Account;

public class ProfileTests
{
    [Fact]
    public async Task A_member_links_a_phone_by_a_code_that_he_gets_or_sends()
    {
        // The setting is given at the start of a server, so each of the two ways needs a new one.
        foreach (var playerSends in new[] { false, true })
        {
            await using var server = await TestServer.Start(new() { ["login:playerSendsCode"] = playerSends ? "true" : "false" });
            var app = await server.SignInMember();
            // Fixes the code that the server makes up next. The captcha below is answered with
            // 1234, the first four digits of it.
            server.Game.Controls.Run("code", "123456");
            var picture = (await app.Get<ResponseModelOfCaptchaResponseModel>(RequestPaths.GetCaptchaUrl)).data!.token!;
            var reply = await app.Get<ResponseModelOfOauthSendCodeResponse>(RequestPaths.GetCodeUrl,
                ("phone", "1-5550199"), ("captcha", "1234"), ("captchaToken", picture));
            // Asks how far the linking has come. Where the player sends the code himself, this
            // goes from not received over inaccurate to success.
            async Task<PhoneCodeStatus> Check()
            {
                var answer = await app.Post<ResponseModelOfCheckPhoneCodeResponseModel>(RequestPaths.GetCheckPhoneCodeUrl,
                    ("phone", "1-5550199"), ("code", "123456"));
                return answer.data!.status;
            }

            if (playerSends)
            {
                // The app is told the code, since the player has to send it from his phone. A
                // wrong text doesn't end the attempt: the right one still counts after "hello".
                Assert.Equal((200, "123456"), (reply.code, reply.data!.code));
                Assert.Equal(PhoneCodeStatus.CodeNotReceived, await Check());
                server.Game.Controls.ReceiveText("hello");
                Assert.Equal(PhoneCodeStatus.CodeInaccurate, await Check());
                server.Game.Controls.ReceiveText("123456");
                Assert.Equal(PhoneCodeStatus.CodeSuccess, await Check());
            }
            else
            {
                // Here the answer keeps the code back, as it goes to the phone. The wrong 999999
                // must leave the right code usable for the next request.
                Assert.Equal((302, ""), (reply.code, reply.data!.code));
                await TestApp.Refused(app.MakePost(RequestPaths.AccountBindMobileUrl, ("mobile", "15550199"), ("code", "999999")));
                await app.Post<ResponseEmpty>(RequestPaths.AccountBindMobileUrl, ("mobile", "15550199"), ("code", "123456"));
            }
            // In the first case nothing was posted to the bind address, so the successful check
            // itself has linked the number. It is kept as digits, without the dash of 1-5550199.
            Assert.Equal("15550199", (await Center(app)).mobile);
        }
    }

    [Fact]
    public async Task A_mail_address_is_linked_by_its_link_and_rewarded_once()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        async Task<EmailStatus> Check() =>
                (await app.Get<ResponseModelOfCheckEmailResponseModel>(RequestPaths.CheckEmailUrl, ("isNew", 1))).data!;
        async Task<int> Messages() => (await app.Get<ResponseModelOfBadgeModel>(RequestPaths.GetNoticeBadgeUrl)).data!.messageNum;

        await app.Post<ResponseModelOfSetEamilResponseModel>(RequestPaths.SetEmailUrl, ("email", "mira@example.org"));
        // The state before the link is opened has to be read here, as opening it changes the
        // status from 0 to 1.
        var before = await Check();
        var page = await Open(server.Game.Controls.Outbox[^1].Link);
        Assert.Equal(1, await Messages()); // tells of the reward, until the window that waits for the link does
        var after = await Check();
        server.Time.Advance(TimeSpan.FromSeconds(10));
        Assert.Equal(0, await Messages());

        Assert.Equal((0, 1), (before.emailVfStatus, after.emailVfStatus));
        Assert.Contains("confirmed", page);
        Assert.Equal(11000, after.memberInfo!.coin);
        // A player starts with 10000 coins and the link brings 1000. Asking again must not pay
        // them again, so the sum stays at 11000.
        Assert.Equal(11000, (await Check()).memberInfo!.coin);
        Assert.Contains("no longer", await Open($"{server.Game.Addresses.Files}/mail?made-up"));
    }

    [Fact]
    public async Task A_link_ends_with_its_time_with_its_account_and_when_another_player_was_quicker()
    {
        await using var server = await TestServer.Start();
        var mira = await server.SignInMember();
        var otto = await server.SignInMember("google-2");
        var kim = await server.SignInMember("google-3");
        async Task<string> Link(TestApp app)
        {
            await app.Post<ResponseModelOfSetEamilResponseModel>(RequestPaths.SetEmailUrl, ("email", "mira@example.org"));
            return server.Game.Controls.Outbox[^1].Link;
        }

        // The clock moves by the full hour before the link is opened, and then it no longer
        // counts. The first player needs a new link for what follows.
        var old = await Link(mira);
        server.Time.Advance(TimeSpan.FromHours(1));
        Assert.Contains("no longer", await Open(old));

        // Three accounts ask for the same address, which is allowed as long as nobody has
        // confirmed it.
        var first = await Link(mira);
        var second = await Link(otto);
        var deleted = await Link(kim);
        await kim.Post<ResponseEmpty>(RequestPaths.GetAccountDeleteUrl);
        // Opened before the address is confirmed by anyone, so that the refusal comes from the
        // deletion and not from another player who was quicker.
        Assert.Contains("no longer", await Open(deleted));
        Assert.Contains("confirmed", await Open(first));
        // The link itself is still in time; it fails because the first player has confirmed the
        // address just before.
        Assert.Contains("another player", await Open(second));
    }

    [Fact]
    public async Task Nothing_personal_is_left_of_a_deleted_account()
    {
        Database database = null!;
        // The callback runs while the server starts and is the way to its database. It has to
        // return a feature, and Onlooker is one that adds nothing.
        await using var server = await TestServer.Start(features: services =>
        {
            database = services.Database;
            return new Onlooker();
        });
        var app = await server.SignInMember("secret-account");
        // Gives the player a prize, which the order below sends to the address. The ids of 1 hold
        // because prize, address and withdrawal account are the first on this new server.
        server.Game.Controls.Run("prize");
        await app.Post<ResponseEmpty>(RequestPaths.SetUserNameUrl, ("name", "secret name"));
        await app.Post<ResponseEmpty>(RequestPaths.GetSetAddressUrl,
            ("name", "secret"), ("mobile", "1-5550100"), ("country", "Canada"), ("city", "Toronto"), ("area", "secret street"));
        await app.Post<ResponseModelOfPrizeSetResponse>(RequestPaths.SetAccountPrizesUrl, ("id", 1), ("addressId", 1));
        await app.Post<ResponseModelOfBindPaypalResponse>(
            RequestPaths.SetWithdrawAccountUrl, ("account", "secret@example.net"), ("type", 1));
        await app.Post<ResponseModelOfWithdrawResponseModel>(RequestPaths.WithdrawUrl, ("accountId", 1), ("amount", 1), ("order", 1));
        await app.Post<ResponseModelOfSetEamilResponseModel>(RequestPaths.SetEmailUrl, ("email", "secret@example.org"));
        await Open(server.Game.Controls.Outbox[^1].Link);
        // Leaves a code waiting for the address, so that unfinished business is searched for as
        // well.
        await app.Post<ResponseModelOfOauthSendCodeResponse>(RequestPaths.SendEmailUrl, ("email", "secret@example.org"), ("type", 2));
        await SendAvatar(app, Red());
        // The address of the picture has to be read while the account can still be asked for it.
        var avatar = (await Center(app)).avatar;

        await app.Post<ResponseEmpty>(RequestPaths.GetAccountDeleteUrl);

        Assert.NotEqual(HttpStatusCode.OK, (await TestApp.Send(new(HttpMethod.Get, avatar))).StatusCode);
        // Takes tables and columns from the schema itself, so a table that is added later is
        // searched without a change here. Personal data put into new features should get a
        // "secret" value above, or this search can't notice it.
        var columns = database.All<(string, string)>(
            $"select t.name, c.name from sqlite_schema t, pragma_table_info(t.name) c where t.type = 'table'");
        foreach (var (table, column) in columns)
        {
            // SQL takes no parameters for the names of tables and columns, so the text is put
            // together first and wrapped as a format without arguments. It selects the table's
            // name, so that a failure tells where something was left.
            var search = $"select '{table}' from [{table}] where [{column}] like '%secret%'";
            Assert.Empty(database.All<string>(FormattableStringFactory.Create(search)));
        }
        // These rows are looked up by the beginning of their task, since the search for "secret"
        // would not have to find them.
        Assert.Empty(database.All<string>($"select task from done where task like 'order/%'"));
    }

    [Fact]
    public async Task A_profile_changes_its_name_once_and_takes_only_pictures()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();

        // Refused are names that are too long, hold markup or are blank, names that look like the
        // server's own, and two invisible characters: U+202E turns the direction of writing and
        // U+2028 breaks the line.
        foreach (var name in new[]
        {
            "A name of more than 14", "<b>Mira</b>", "  ", "@Server_Code", "\u202eariM", "Mi\u2028ra", "Player99", "player 7",
        })
            await TestApp.Refused(app.MakePost(RequestPaths.SetUserNameUrl, ("name", name)));
        // Sending the name that he has already must not use up the one change. The joined emoji
        // shows that not every invisible character is refused.
        foreach (var name in new[] { app.User.username!, "Mira 👩‍🚀" }) // The first is the one that he has been given.
            await app.Post<ResponseEmpty>(RequestPaths.SetUserNameUrl, ("name", name));
        await TestApp.Refused(app.MakePost(RequestPaths.SetUserNameUrl, ("name", "Otto")));
        Assert.Equal((HttpStatusCode.BadRequest, HttpStatusCode.OK), (await SendAvatar(app, [1, 2, 3]), await SendAvatar(app, Red())));
        // One colour packs into a small file, yet it unpacks to 64 million pixels. Gray8 keeps
        // that at one byte a pixel in this test.
        using var huge = new SKBitmap(8000, 8000, SKColorType.Gray8, SKAlphaType.Opaque);
        huge.Erase(SKColors.Black);
        Assert.Equal(HttpStatusCode.BadRequest, await SendAvatar(app, huge.Encode(SKEncodedImageFormat.Png, 100).ToArray()));

        var profile = await Center(app);
        Assert.Equal(("Mira 👩‍🚀", 0), (profile.username, profile.editNameNum));
        // The refused pictures have not replaced the good one. That was 40 by 20 and comes back as
        // a square of 256.
        using var drawn = SKBitmap.Decode(await (await TestApp.Send(new(HttpMethod.Get, profile.avatar))).Content.ReadAsByteArrayAsync());
        Assert.Equal((256, 256), (drawn.Width, drawn.Height));
    }

    [Fact]
    public async Task Others_see_the_frame_that_a_player_wears()
    {
        await using var server = await TestServer.Start();
        using var wearer = await Football.Fan.Of(server, "stage 20");
        using var other = await Football.Fan.Of(server);
        await wearer.App.Post<ResponseModelOfSetFramesResponseModel>(RequestPaths.SetFramesUrl, ("itemId", 2));

        // The other player has to sit at the table first, because he learns of the frame from the
        // push 106 that tells of a newcomer.
        using var table = await server.Enter(RoomId.SicBo, other.App);
        await table.Ask(100);
        using var seat = await server.Enter(RoomId.SicBo, wearer.App);
        await seat.Ask(100);
        var newcomer = (await table.Received()).Single(static push => push.Cmd == 106);
        Assert.EndsWith("frames/2.png", (string?)newcomer.RetData!["avatarFrame"]);

        var match = (await wearer.Look()).matchId;
        // The bet puts the wearer on the ranking of the match, where the other player then looks
        // for him.
        await wearer.Bet(GameRuleType.RuleType_MatchOdds, 1, 1000);
        var ranking = await other.App.Get<ResponseModelOfMatchRankInfoList>(RequestPaths.GetMatchRankListUrl,
            ("matchId", match), ("type", 1), ("limit", 100));
        Assert.EndsWith("frames/2.png", ranking.data!.list.Single(place => place.uid == wearer.App.User.uid).avatarFrame);
    }

    [Fact]
    public async Task Only_own_frames_are_worn()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        var frames = (await app.Get<ResponseModelOfGetFramesResponseModel>(RequestPaths.GetFramesUrl)).data;

        // The last frame is not his yet: it has no time to run and needs three watches. The first
        // one is his without end, which is written as int.MaxValue.
        await TestApp.Refused(app.MakePost(RequestPaths.SetFramesUrl, ("itemId", frames[^1].itemId)));
        await app.Post<ResponseModelOfSetFramesResponseModel>(RequestPaths.SetFramesUrl, ("itemId", frames[0].itemId));

        Assert.Equal((int.MaxValue, 0L, 3), (frames[0].expireTime, frames[^1].expireTime, frames[^1].needWatchCount));
        var picture = (await Center(app)).avatarFrame;
        Assert.Equal(HttpStatusCode.OK, (await TestApp.Send(new(HttpMethod.Get, picture))).StatusCode);
        // The item 0 takes the frame off.
        await app.Post<ResponseModelOfSetFramesResponseModel>(RequestPaths.SetFramesUrl, ("itemId", 0));
        Assert.Equal("", (await Center(app)).avatarFrame);
    }

    /// <summary>
    /// Gives back the status instead of failing on a refusal, so that good and bad pictures can be
    /// compared alike.
    /// </summary>
    private static async Task<HttpStatusCode> SendAvatar(TestApp app, byte[] picture) =>
        (await TestApp.Send(await app.MakeUpload(RequestPaths.SetUserAvatarUrl, [picture]))).StatusCode;

    private static byte[] Red()
    {
        using var red = new SKBitmap(40, 20);
        red.Erase(SKColors.Red);
        return red.Encode(SKEncodedImageFormat.Jpeg, 90).ToArray();
    }

    private static async Task<string> Open(string link) =>
        await (await TestApp.Send(new(HttpMethod.Get, link))).Content.ReadAsStringAsync();

    private static async Task<AccountCenterResponseModel> Center(TestApp app) =>
        (await app.Get<ResponseModelOfAccountCenterResponseModel>(RequestPaths.GetUserCenterUrl)).data!;

    /// <summary>
    /// Also used by SignInTests, which needs the services of its server in the same way.
    /// </summary>
    internal sealed class Onlooker : Feature
    {
        public override void Open(Api api) { }
    }
}
