using System.Net;
using Qel.Protocol;
using Qel.Protocol.Http;
using SkiaSharp;

namespace Server.Tests.Account;

public class ProfileTests
{
    [Fact]
    public async Task A_member_links_a_phone_by_a_code_that_he_gets_or_sends()
    {
        foreach (var playerSends in new[] { false, true })
        {
            await using var server = await TestServer.Start(new() { ["login:playerSendsCode"] = playerSends ? "true" : "false" });
            var app = await server.SignInMember();
            server.Game.Controls.Run("code", "123456");
            var picture = (await app.Get<ResponseModelOfCaptchaResponseModel>(RequestPaths.GetCaptchaUrl)).data!.token!;
            var reply = await app.Get<ResponseModelOfOauthSendCodeResponse>(RequestPaths.GetCodeUrl, ("phone", "1-5550199"), ("captcha", "1234"), ("captchaToken", picture));
            async Task<PhoneCodeStatus> Check() => (await app.Post<ResponseModelOfCheckPhoneCodeResponseModel>(RequestPaths.GetCheckPhoneCodeUrl, ("phone", "1-5550199"), ("code", "123456"))).data!.status;

            if (playerSends)
            {
                Assert.Equal((200, "123456"), (reply.code, reply.data!.code));
                Assert.Equal(PhoneCodeStatus.CodeNotReceived, await Check());
                server.Game.Controls.ReceiveText("hello");
                Assert.Equal(PhoneCodeStatus.CodeInaccurate, await Check());
                server.Game.Controls.ReceiveText("123456");
                Assert.Equal(PhoneCodeStatus.CodeSuccess, await Check());
            }
            else
            {
                Assert.Equal((302, ""), (reply.code, reply.data!.code));
                Assert.NotEqual(HttpStatusCode.OK, (await TestApp.Refused(app.MakePost(RequestPaths.AccountBindMobileUrl, ("mobile", "15550199"), ("code", "999999")))).Status);
                await app.Post<ResponseEmpty>(RequestPaths.AccountBindMobileUrl, ("mobile", "15550199"), ("code", "123456"));
            }
            Assert.Equal("15550199", (await Center(app)).mobile);
        }
    }

    [Fact]
    public async Task A_mail_address_is_linked_by_its_link_and_rewarded_once()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        async Task<EmailStatus> Check() => (await app.Get<ResponseModelOfCheckEmailResponseModel>(RequestPaths.CheckEmailUrl, ("isNew", 1))).data!;

        await app.Post<ResponseModelOfSetEamilResponseModel>(RequestPaths.SetEmailUrl, ("email", "mira@example.org"));
        var before = await Check();
        var page = await (await TestApp.Send(new(HttpMethod.Get, server.Game.Controls.Outbox[^1].Link))).Content.ReadAsStringAsync();
        var after = await Check();

        Assert.Equal((0, 1), (before.emailVfStatus, after.emailVfStatus));
        Assert.Contains("confirmed", page);
        Assert.Equal(11000, after.memberInfo!.coin);
        Assert.Equal(11000, (await Check()).memberInfo!.coin);
        Assert.Contains("no longer", await (await TestApp.Send(new(HttpMethod.Get, $"{server.Game.Addresses.Files}/mail?made-up"))).Content.ReadAsStringAsync());
    }

    [Fact]
    public async Task A_profile_changes_its_name_once_and_takes_only_pictures()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        async Task<HttpStatusCode> Send(byte[] picture)
        {
            var request = app.MakePost(RequestPaths.SetUserAvatarUrl);
            var form = new MultipartFormDataContent { { new ByteArrayContent(picture), "files", "image" } };
            foreach (var field in (await request.Content!.ReadAsStringAsync()).Split('&').Select(field => field.Split('=')))
                form.Add(new StringContent(Uri.UnescapeDataString(field[1])), field[0]);
            request.Content = form;
            return (await TestApp.Send(request)).StatusCode;
        }
        using var red = new SKBitmap(40, 20);
        red.Erase(SKColors.Red);

        await TestApp.Refused(app.MakePost(RequestPaths.SetUserNameUrl, ("name", "A name of more than 14")));
        await app.Post<ResponseEmpty>(RequestPaths.SetUserNameUrl, ("name", "Mira"));
        await TestApp.Refused(app.MakePost(RequestPaths.SetUserNameUrl, ("name", "Otto")));
        Assert.Equal((HttpStatusCode.BadRequest, HttpStatusCode.OK), (await Send([1, 2, 3]), await Send(red.Encode(SKEncodedImageFormat.Jpeg, 90).ToArray())));

        var profile = await Center(app);
        Assert.Equal(("Mira", 0), (profile.username, profile.editNameNum));
        using var drawn = SKBitmap.Decode(await (await TestApp.Send(new(HttpMethod.Get, profile.avatar))).Content.ReadAsByteArrayAsync());
        Assert.Equal((256, 256), (drawn.Width, drawn.Height));
    }

    [Fact]
    public async Task Only_own_frames_are_worn()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignInMember();
        var frames = (await app.Get<ResponseModelOfGetFramesResponseModel>(RequestPaths.GetFramesUrl)).data;

        await TestApp.Refused(app.MakePost(RequestPaths.SetFramesUrl, ("itemId", frames[^1].itemId)));
        await app.Post<ResponseModelOfSetFramesResponseModel>(RequestPaths.SetFramesUrl, ("itemId", frames[0].itemId));

        Assert.Equal((int.MaxValue, 0L, 3), (frames[0].expireTime, frames[^1].expireTime, frames[^1].needWatchCount));
        var picture = (await Center(app)).avatarFrame;
        Assert.Equal(HttpStatusCode.OK, (await TestApp.Send(new(HttpMethod.Get, picture))).StatusCode);
        await app.Post<ResponseModelOfSetFramesResponseModel>(RequestPaths.SetFramesUrl, ("itemId", 0));
        Assert.Equal("", (await Center(app)).avatarFrame);
    }

    static async Task<AccountCenterResponseModel> Center(TestApp app) => (await app.Get<ResponseModelOfAccountCenterResponseModel>(RequestPaths.GetUserCenterUrl)).data!;
}
