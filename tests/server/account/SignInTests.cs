/*
 * Plays through the ways into an account on a running test server: by phone, by mail and password,
 * by another service, as a guest, and from a new device. The tests post to the same login address
 * and differ in the fields they send, above all userType, isBind, isRegister, deviceAuth and
 * guest. An App stands for one device, and its User is the account whose requests it sends, so
 * signing in or setting User changes who asks next. Codes are taken from the last message in
 * Controls.Outbox and have to be read before another one is sent. Many refusals arrive as an
 * ordinary answer with a code in its body, others as an error that TestApp.Refused reads.
 */
using System.Net;

namespace Server.Tests.Account;

public class SignInTests
{
    private const int Phone = 100;
    private const int Google = 107;
    private const int Mail = 108;
    /// <summary>
    /// The code of the country stands before the dash and the number after it. The server keeps
    /// 8613800000000.
    /// </summary>
    private const string Number = "86-13800000000";
    /// <summary>
    /// Sent in the field for the password. Its exact text is looked for in the database's log, so
    /// it has to be too long to turn up there by chance.
    /// </summary>
    private const string Digest = "5f4dcc3b5aa765d61d8327deb882cf99";

    [Fact]
    public async Task A_phone_number_signs_in_with_the_code_that_it_gets()
    {
        Services services = null!;
        await using var server = await TestServer.Start(features: all =>
        {
            services = all;
            return new ProfileTests.Onlooker();
        });
        var (app, other) = (server.App(), server.App());

        var code = await Text(server, app);
        var user = await SignIn(app, Phone, Number, code);

        Assert.Equal((1, 10000d, 1d, "8613800000000"), (user.newUser, user.coin, user.money, user.mobile));
        Assert.Equal([10000, 100], user.newRegisterItems!.Select(item => item.ItemNum));
        // The code has been used by the sign-in above and doesn't work a second time.
        Assert.Equal("That code isn't right or no longer works.", (await Refusal(app, Phone, Number, code)).message);

        // Another way to write the number is the same player, and a code counts only where it was asked for.
        code = await Text(server, other, "86-138 0000 0000");
        // The refusal here must not use the code up, as the device that asked for it signs in with
        // it next.
        await Refusal(app, Phone, Number, code);
        var again = await SignIn(other, Phone, Number, code);
        Assert.Equal(user.uid, again.uid);

        // Older accounts stand under what was typed then. There may be two for one number.
        async Task<long> Owner(string number) => (await SignIn(app, Phone, number, await Text(server, app, number))).uid;
        // Puts the account under the spelling with a 0 after the country's code. Number has to
        // find it there although its own digits differ.
        services.Database.Run($"update logins set name = '86013800000000'");
        Assert.Equal(user.uid, await Owner(Number));
        var second = await server.SignInMember();
        services.Database.Run($"insert into logins (kind, name, uid) values ({Phone}, '8613800000000', {second.User.uid})");
        // With two accounts the digits as typed decide: 8613800000000 finds the second account,
        // and 86013800000000 still finds the first.
        Assert.Equal((second.User.uid, user.uid), (await Owner(Number), await Owner("86-013800000000")));

        // The kept form drops the 0 of calls within the country, as well as a country's code that
        // was typed again, with or without 00 before it. So 49-00491701234567 becomes
        // 491701234567.
        foreach (var (typed, kept) in new[]
        {
            ("49-01701234567", "491701234567"), ("49-491701234567", "491701234567"), ("49-00491701234567", "491701234567"),
            ("33-33612345678", "33612345678"), ("65-6581234567", "6581234567"),
            ("39-0331123456", "390331123456"), // With its 0 and without it rings in Italy at two people's.
            ("55-55991234567", "5555991234567"), ("39-3912345678", "393912345678"), // These begin with the code of their country.
        })
            Assert.Equal(kept, services.Logins.PhoneOf(typed));
    }

    [Fact]
    public async Task Codes_end_after_minutes_and_tries_and_are_not_sent_without_end()
    {
        await using var server = await TestServer.Start();
        var app = server.App();

        var code = await Text(server, app);
        // The real code is made up by the server, so the wrong one is chosen to differ from it.
        var wrong = code == "000000" ? "000001" : "000000";
        for (var i = 0; i < 5; i++)
            await Refusal(app, Phone, Number, wrong);
        // Five wrong tries have ended the code, so now even the right one is refused.
        await Refusal(app, Phone, Number, code);

        code = await Text(server, app);
        server.Time.Advance(TimeSpan.FromMinutes(5));
        await Refusal(app, Phone, Number, code);

        // Two codes were sent above and eight follow, which makes ten.
        for (var i = 2; i < 10; i++)
            code = await Text(server, app);
        // After too many the last one goes on to count, for as long as it would have.
        Assert.Equal(code, await Text(server, app));
        // The eleventh request was answered like the others, but no message went out. Text read
        // the tenth one again.
        Assert.Equal(10, server.Game.Controls.Outbox.Count);
        // Now the last code has ended as well, so there is nothing left to go on with and the
        // request is refused openly.
        server.Time.Advance(TimeSpan.FromMinutes(5));
        var flood = await TestApp.Refused(AskForCode(app, await Picture(server, app)));
        Assert.Equal(HttpStatusCode.TooManyRequests, flood.Status);
        // That is the share of one device, so that nobody uses up another's.
        await Text(server, server.App());
        server.Time.Advance(TimeSpan.FromHours(1));
        await Text(server, app);
    }

    [Fact]
    public async Task A_picture_is_read_once()
    {
        await using var server = await TestServer.Start();
        var app = server.App();
        // Gives the code of the refusal. The tests here expect no request to succeed, so no
        // message may go out.
        async Task<long> Send(string picture, string answer, string number = Number) =>
            (await TestApp.Refused(AskForCode(app, picture, answer, number))).Error.code;

        var picture = await Picture(server, app);
        Assert.Equal(417, await Send(picture, "9999"));
        // The answer is right this time, but the wrong one before has used up the picture.
        Assert.Equal(417, await Send(picture, "1234"));
        // Both get a new picture and the right answer, so the refusal is about the number: one is
        // too short and the other has no country.
        foreach (var noNumber in new[] { "86-1", "-13800000000" })
            Assert.Equal(400, await Send(await Picture(server, app), "1234", noNumber));
        Assert.Empty(server.Game.Controls.Outbox);
    }

    [Fact]
    public async Task Phone_login_ends_at_its_time()
    {
        // The setting is written as JSON, hence the quotes inside the text. The time lies in the
        // past, so phone login has ended when the server starts.
        await using var server = await TestServer.Start(new() { ["login:phoneLoginEnds"] = "\"2020-01-01T00:00:00Z\"" });
        var app = server.App();

        var refusal = await TestApp.Refused(AskForCode(app, await Picture(server, app)));

        Assert.Equal(406, refusal.Error.code);
    }

    [Fact]
    public async Task An_account_of_another_service_needs_its_proof_and_can_be_linked()
    {
        await using var server = await TestServer.Start();
        var app = server.App();
        var other = server.App();
        var guest = await server.SignIn();
        var code = await Text(server, app);
        var user = await SignIn(app, Phone, Number, code);

        // The proof belongs to another account than the one that is named.
        await Refusal(app, Google, "google-1", TestProof.Of("google-2"));
        // The proof is right here, but a guest can't link an account with isBind.
        await Refusal(guest, Google, "google-1", TestProof.Of("google-1"), ("isBind", 1));
        var linked = await app.Post<ResponseEmpty>(RequestPaths.LoginOauthUrl,
            ("userType", Google), ("account", "google-1"), ("accessKey", TestProof.Of("google-1")), ("isBind", 1));

        Assert.Equal(200, linked.code);
        // Another device gets into the same account by the linked service, which shows that no
        // second account was made.
        Assert.Equal(user.uid, (await SignIn(other, Google, "google-1", TestProof.Of("google-1"))).uid);
        var stranger = server.App();
        await SignIn(stranger, Google, "google-2", TestProof.Of("google-2"));
        // The account of the service belongs to the first player already, so nobody else can link
        // it.
        await Refusal(stranger, Google, "google-1", TestProof.Of("google-1"), ("isBind", 1));
        // The account is free, but this player has one of the same service.
        await Refusal(app, Google, "google-3", TestProof.Of("google-3"), ("isBind", 1));
    }

    [Fact]
    public async Task A_mail_address_signs_up_and_gets_a_new_password()
    {
        await using var server = await TestServer.Start();
        var app = server.App();
        // Tries a password and gives the code of the answer. The capital in the address has to
        // find the account that is made with a small letter.
        async Task<int> Try(string password)
        {
            var answer = await app.Post<ResponseEmpty>(RequestPaths.LoginOauthUrl,
                ("userType", Mail), ("account", "Mira@example.org"), ("password", password), ("isRegister", 0));
            return answer.code;
        }
        // Type 1 asks for a code to sign up and type 2 for one to set a new password.
        async Task<string> Code(int type)
        {
            await app.Post<ResponseModelOfOauthSendCodeResponse>(RequestPaths.SendEmailUrl, ("email", "mira@example.org"), ("type", type));
            return Sent(server);
        }

        // Nobody has this address yet. Later the same 208 answers a request to sign up with an
        // address that is taken.
        Assert.Equal(208, await Try(Digest));
        var code = await Code(1);
        var user = (await app.Post<ResponseModelOfOauthResponseModel>(RequestPaths.LoginOauthUrl,
            ("userType", Mail), ("account", "mira@example.org"), ("password", Digest), ("isRegister", 1), ("code", code))).data!;
        // The profile offers coins for an address, so signing up with one brings them too.
        Assert.Equal(("mira@example.org", EmailVfStatus.Verified, 11_000), (user.email, user.emailVfStatus, user.coin));
        // The address is known now, so a wrong password gets another answer than the 208 above.
        Assert.Equal(304, await Try("wrong"));
        var taken = await TestApp.Refused(app.MakePost(RequestPaths.SendEmailUrl, ("email", "mira@example.org"), ("type", 1)));
        Assert.Equal(208, taken.Error.code);

        code = await Code(2);
        // Checking the code doesn't use it up: the next request sets the password with the same
        // one.
        await app.Post<ResponseEmpty>(RequestPaths.CheckCodeUrl, ("email", "mira@example.org"), ("code", code));
        await app.Post<ResponseEmpty>(RequestPaths.FindPwdUrl, ("account", "mira@example.org"), ("pwd", "new"), ("code", code));
        // Goes back to the token from signing up. A new password ends it, so whoever had signed in
        // with the old one is out.
        app.User = user;
        Assert.Equal(401, (await TestApp.Refused(app.MakeGet(RequestPaths.GetTokenUrl))).Error.code);
        Assert.Equal((304, 200), (await Try(Digest), await Try("new")));

        for (var i = 1; i < 10; i++)
            await Try($"guess {i}");
        // The password is right, but after so many guesses it isn't looked at any more on this
        // device.
        Assert.Equal(429, (await TestApp.Refused(MailLogin(app, "new"))).Error.code);
        // A code from the mailbox leads out of the lock: with the password that it sets, signing
        // in works at once.
        code = await Code(2);
        await app.Post<ResponseEmpty>(RequestPaths.FindPwdUrl, ("account", "mira@example.org"), ("pwd", "newer"), ("code", code));
        Assert.Equal(200, await Try("newer"));
        // SQLite writes changes to this log first. Latin-1 turns each byte into one character, so
        // the text can be looked for in a binary file.
        var log = Path.Combine(Path.GetDirectoryName(server.Game.RootCertificate)!, "server.db-wal");
        Assert.DoesNotContain(Digest, System.Text.Encoding.Latin1.GetString(await File.ReadAllBytesAsync(log)));
    }

    [Fact]
    public async Task Strangers_lock_strangers_out_but_not_the_owner_on_his_own_phone()
    {
        await using var server = await TestServer.Start(new() { ["login:codesPerReceiver"] = "10" });
        var (owner, other) = (server.App(), server.App());
        // Asks for a code to set a new password, which counts against the limit for the address
        // that gets it.
        HttpRequestMessage Forget(TestApp app) => app.MakePost(RequestPaths.SendEmailUrl, ("email", "mira@example.org"), ("type", 2));
        await owner.Post<ResponseEmpty>(RequestPaths.SendEmailUrl, ("email", "mira@example.org"), ("type", 1));
        await owner.Post<ResponseEmpty>(RequestPaths.LoginOauthUrl,
            ("userType", Mail), ("account", "mira@example.org"), ("password", Digest), ("isRegister", 1), ("code", Sent(server)));

        // Each round comes from a new device, so it is the limits of the address that fill up and
        // not those of a device. A wrong password still gets status 200, with the reason in the
        // body.
        for (var guess = 0; guess < 10; guess++)
        {
            var stranger = server.App();
            Assert.Equal(HttpStatusCode.OK, (await TestApp.Send(MailLogin(stranger, $"guess {guess}"))).StatusCode);
            Assert.Equal(HttpStatusCode.OK, (await TestApp.Send(Forget(stranger))).StatusCode);
        }

        // A device that is new to the address meets the full limit, while the owner's, which has
        // signed in there, still gets his code.
        Assert.Equal(429, (await TestApp.Refused(Forget(other))).Error.code);
        Assert.Equal(HttpStatusCode.OK, (await TestApp.Send(Forget(owner))).StatusCode);
        var signedIn = await owner.Post<ResponseModelOfOauthResponseModel>(RequestPaths.LoginOauthUrl,
            ("userType", Mail), ("account", "mira@example.org"), ("password", Digest));
        Assert.Equal("mira@example.org", signedIn.data!.email);
    }

    /// <summary>Guessing on tells strangers nothing, not even that a password was right.</summary>
    [Fact]
    public async Task After_too_many_guesses_a_new_device_needs_the_password_and_the_mailbox()
    {
        await using var server = await TestServer.Start(new() { ["login:passwordRounds"] = "1" });
        var (first, other, thief) = (server.App(), await server.SignIn(), server.App());
        await first.Post<ResponseEmpty>(RequestPaths.SendEmailUrl, ("email", "mira@example.org"), ("type", 1));
        await first.Post<ResponseEmpty>(RequestPaths.LoginOauthUrl,
            ("userType", Mail), ("account", "mira@example.org"), ("password", Digest), ("isRegister", 1), ("code", Sent(server)));
        // These guesses fill the limit of the address, so from now on a new device is asked for a
        // code from the mailbox too.
        for (var guess = 0; guess < 10; guess++)
            await TestApp.Send(MailLogin(server.App(), $"guess {guess}"));
        // Gives the whole body, whatever the status is. Comparing bodies shows any difference that
        // could tell a right password from a wrong one.
        async Task<string> Answer(HttpRequestMessage request) => await (await TestApp.Send(request)).Content.ReadAsStringAsync();
        // Sends the code from the last mail in place of a proof. It is read when the request is
        // made, so a later mail changes what the next call sends.
        HttpRequestMessage Confirm(TestApp app, string guest = "") => app.MakePost(
            RequestPaths.LoginOauthUrl,
            ("userType", Mail), ("account", "mira@example.org"), ("deviceAuth", 1), ("accessKey", Sent(server)), ("guest", guest));

        var mails = server.Game.Controls.Outbox.Count;
        var toThief = await Answer(MailLogin(thief, "guess"));
        Assert.Equal(mails, server.Game.Controls.Outbox.Count);
        // The password is right here and wrong before, yet the answers are the same. The
        // difference shows just in the mailbox, which gets a mail for the right one.
        Assert.Equal(toThief, await Answer(MailLogin(other, Digest)));
        Assert.Contains("423", toThief);
        Assert.Equal(mails + 1, server.Game.Controls.Outbox.Count);
        var toThiefAgain = await Answer(thief.MakeGet(RequestPaths.GetResendDeviceAuthUrl));
        Assert.Equal(mails + 1, server.Game.Controls.Outbox.Count);
        Assert.Equal(toThiefAgain, await Answer(other.MakeGet(RequestPaths.GetResendDeviceAuthUrl)));
        Assert.Equal(mails + 2, server.Game.Controls.Outbox.Count);

        // Neither a wrong password nor one sign-in too many takes the last code away.
        for (var i = 1; i <= 10; i++)
            await Answer(MailLogin(other, Digest));
        await Answer(MailLogin(other, "mistyped"));
        // Two mails were sent before the ten sign-ins, and the count ends at ten. So eight of them
        // brought a mail, the last two none, and neither did the mistyped password.
        Assert.Equal(mails + 10, server.Game.Controls.Outbox.Count);
        // The code is the right one, but it was sent for another device.
        await TestApp.Refused(Confirm(thief));
        // He hears last that the guest on this device keeps his coins, and the code goes on to count.
        Assert.Contains("428", await Answer(Confirm(other, "ask")));
        Assert.Equal(HttpStatusCode.OK, (await TestApp.Send(Confirm(other))).StatusCode);
        Assert.Equal(HttpStatusCode.OK, (await TestApp.Send(MailLogin(other, Digest))).StatusCode);

        // Nor does the limit of codes tell anything.
        async Task<string> AnswerAfterMany(string password)
        {
            var app = server.App();
            for (var i = 0; i < 10; i++)
                await Answer(MailLogin(app, password));
            for (var i = 0; i < 5; i++)
                await Answer(app.MakePost(
                    RequestPaths.LoginOauthUrl,
                    ("userType", Mail), ("account", "mira@example.org"), ("deviceAuth", 1), ("accessKey", "wrong")));
            return await Answer(MailLogin(app, password));
        }
        Assert.Equal(await AnswerAfterMany("guess"), await AnswerAfterMany(Digest));
    }

    /// <summary>While a signed-in device looks, another one has to show the code that it shows.</summary>
    [Fact]
    public async Task A_new_device_is_confirmed_by_one_that_is_in_use()
    {
        await using var server = await TestServer.Start();
        var old = server.App();
        var fresh = server.App();
        var third = server.App();
        var proof = TestProof.Of("google-1");
        // Asking makes this device count as one that looks, and gives the code that it should
        // show, or an empty text while nobody waits.
        async Task<string> Look() => (await old.Get<ResponseModelOfDeviceOauthModel>(RequestPaths.GetDeviceOauthUrl)).data!.code!;
        async Task<ResponseModelOfOauthDeviceResponseModel> Ask(TestApp app) =>
            await app.Post<ResponseModelOfOauthDeviceResponseModel>(RequestPaths.LoginOauthUrl,
                ("userType", Google), ("account", "google-1"), ("accessKey", proof));

        var user = await SignIn(old, Google, "google-1", proof);
        Assert.Equal("", await Look());
        // The proof is right, but the old device has just looked, so the new one gets a question
        // instead of an account.
        var question = await Ask(fresh);
        var code = await Look();

        var asked = question.data!;
        // The new device learns how long the code is and how long it counts, but not the code
        // itself.
        Assert.Equal((423, "google-1", 60, 6, ""), (question.code, asked.account, asked.timeLeft, asked.length, asked.code));
        Assert.Equal(6, code.Length);
        // The code counts for the device that asked, not for a third one that has seen it.
        await Refusal(third, Google, "google-1", code, ("deviceAuth", 1));
        var resent = await fresh.Get<ResponseModelOfOauthDeviceResponseModel>(
            RequestPaths.GetResendDeviceAuthUrl, ("account", "google-1"));
        Assert.Equal(423, resent.code);
        // A device that has not asked for itself can't have the code of another one renewed.
        await TestApp.Refused(third.MakeGet(RequestPaths.GetResendDeviceAuthUrl, ("account", "google-1")));
        // Has to be read again, since sending anew may have changed the code.
        code = await Look();
        Assert.Equal(user.uid, (await fresh.Post<ResponseModelOfOauthResponseModel>(RequestPaths.LoginOauthUrl,
            ("userType", Google), ("account", "google-1"), ("accessKey", code), ("deviceAuth", 1))).data!.uid);
        Assert.Equal("", await Look());
        // The device is known now, so the proof alone is enough again.
        Assert.Equal(user.uid, (await SignIn(fresh, Google, "google-1", proof)).uid);

        // Nobody could read a code once no device looks any more.
        Assert.Equal(423, (await Ask(third)).code);
        // One second more than the sixty for which a look counts. After that the proof alone lets
        // the third device in.
        server.Time.Advance(TimeSpan.FromSeconds(61));
        Assert.Equal(user.uid, (await SignIn(third, Google, "google-1", proof)).uid);

        // Nor on a device that has signed out. Who is in needs none any more.
        Assert.Equal("", await Look());
        // The old device looked just now, so it is the log-out and not the time that frees the
        // next one.
        await old.Get<ResponseEmpty>(RequestPaths.LogoutOauthUrl);
        Assert.Equal(user.uid, (await SignIn(server.App(), Google, "google-1", proof)).uid);
    }

    [Fact]
    public async Task A_guest_who_signs_up_keeps_all_that_he_has()
    {
        await using var server = await TestServer.Start();
        var app = await server.SignIn();
        // Says that it is the same device, but doesn't have the guest's token.
        var stranger = server.App(app.Device);
        var guest = app.User;
        server.Run("coins", "50000");
        server.Run("exper", "500");
        // From here on the app has no valid token of the guest, and the server has to ask whose he
        // is.
        await app.Get<ResponseEmpty>(RequestPaths.LogoutOauthUrl);
        // The word "ask" has the server say what would become of the guest before it signs anyone
        // in: 427 for a new account and 428 for one that exists.
        async Task<ResponseEmpty> Ask(string account) => await app.Post<ResponseEmpty>(RequestPaths.LoginOauthUrl,
            ("userType", Google), ("account", account), ("accessKey", TestProof.Of(account)), ("guest", "ask"), ("guestUid", guest.uid));

        // The device's number alone takes nobody's guest.
        Assert.NotEqual(guest.uid, (await SignIn(stranger, Google, "google-2", TestProof.Of("google-2"))).uid);

        // After a log-out it may be somebody else, who leaves the guest where he is.
        Assert.Equal(427, (await Ask("google-3")).code);
        // With "stays" the new account begins with 10000 coins of its own, and the guest keeps his
        // 60000.
        Assert.Equal(10000, (await SignIn(app, Google, "google-3", TestProof.Of("google-3"), ("guest", "stays"))).coin);
        Assert.Equal(427, (await Ask("google-4")).code);
        // Has the app ask as the guest again, which "mine" needs to turn him into a member.
        app.User = guest;

        var member = await SignIn(app, Google, "google-1", TestProof.Of("google-1"), ("guest", "mine"));
        // The uid and the 10000 plus 50000 coins are the guest's, though the account counts as
        // new.
        Assert.Equal((guest.uid, 60000, 1, 1), (member.uid, member.coin, member.money, member.newUser));
        // The gift for new players came with the guest, so it isn't given again.
        Assert.Null(member.newRegisterItems);
        Assert.True(member.level > 0);

        // He can't go on as that guest, but begin anew. An account that exists leaves him where he is, and says so to an app that asks.
        var refusal = await TestApp.Refused(app.MakePost(RequestPaths.LoginOauthUrl, ("userType", 999), ("account", guest.uid)));
        // The guest's uid belongs to a member now and no longer opens an account without a proof.
        Assert.Equal(426, refusal.Error.code);
        var second = await app.SignIn();
        Assert.Equal((1, 10000), (second.newUser, second.coin));
        var question = await Ask("google-1");
        Assert.Equal(428, question.code);
        // These are the coins of the second guest, which stay behind when the app goes over to the
        // existing account.
        Assert.Contains("10,000 coins", question.message);
        var again = await SignIn(app, Google, "google-1", TestProof.Of("google-1"));
        Assert.Equal((guest.uid, 60000), (again.uid, again.coin));
        // The second guest was left and not deleted, so his uid still leads to him on this device.
        Assert.Equal(second.uid, (await app.SignIn(second.uid)).uid);
    }

    [Fact]
    public async Task A_deleted_account_is_gone_for_its_owner()
    {
        await using var server = await TestServer.Start();
        var (member, guest) = (server.App(), await server.SignIn());
        var user = await SignIn(member, Google, "google-1", TestProof.Of("google-1"));

        // A member and a guest are deleted alike, and the token that each still holds is refused
        // right after.
        foreach (var app in new[] { member, guest })
        {
            await app.Post<ResponseEmpty>(RequestPaths.GetAccountDeleteUrl);
            Assert.Equal(401, (await TestApp.Refused(app.MakeGet(RequestPaths.GetTokenUrl))).Error.code);
        }

        // The same proof leads to a new account, so the deleted one doesn't come back by its
        // owner's login.
        Assert.NotEqual(user.uid, (await SignIn(member, Google, "google-1", TestProof.Of("google-1"))).uid);
        var old = guest.User.uid;
        Assert.NotEqual(old, (await guest.SignIn(old)).uid);
    }

    /// <summary>Signs in and keeps the token.</summary>
    private static async Task<OauthResponseModel> SignIn(
        TestApp app, int kind, string account, string key, params (string, object)[] more)
    {
        // The key is a code for a phone and a proof for another service. More fields can follow,
        // such as isBind or guest.
        var reply = await app.Post<ResponseModelOfOauthResponseModel>(RequestPaths.LoginOauthUrl,
            [("userType", kind), ("account", account), ("accessKey", key), .. more]);
        // Later requests of this app go out as this account. An answer without data ends the test
        // here, before a check could run on a missing user.
        return app.User = reply.data ?? throw new InvalidOperationException("Nobody signed in.");
    }

    /// <summary>
    /// Sends the same fields as SignIn but expects a refusal, and leaves the app's User as it was.
    /// </summary>
    private static async Task<HttpErrorResponse> Refusal(
        TestApp app, int kind, string account, string key, params (string, object)[] more)
    {
        (string, object)[] fields = [("userType", kind), ("account", account), ("accessKey", key), .. more];
        return (await TestApp.Refused(app.MakePost(RequestPaths.LoginOauthUrl, fields))).Error;
    }

    /// <summary>
    /// Makes the request without sending it, so that the caller chooses whether to expect a
    /// refusal. A request message can be sent once, so each try needs a new call.
    /// </summary>
    private static HttpRequestMessage MailLogin(TestApp app, string password) =>
        app.MakePost(RequestPaths.LoginOauthUrl, ("userType", Mail), ("account", "mira@example.org"), ("password", password));

    /// <summary>
    /// Answers 1234 unless told otherwise, which fits the pictures that Picture makes.
    /// </summary>
    private static HttpRequestMessage AskForCode(TestApp app, string picture, string answer = "1234", string number = Number) =>
        app.MakeGet(RequestPaths.SendLoginCodeUrl,
            ("userType", Phone), ("account", number), ("captcha", answer), ("captchaToken", picture));

    /// <summary>Has a code sent to a phone and reads it there.</summary>
    private static async Task<string> Text(TestServer server, TestApp app, string number = Number)
    {
        // Takes a new picture for each call, since a picture counts once. If the server answers
        // without sending, the caller gets the code of the message before.
        await app.Get<ResponseModelOfOauthSendResponseModel>(RequestPaths.SendLoginCodeUrl,
            ("userType", Phone), ("account", number), ("captcha", "1234"), ("captchaToken", await Picture(server, app)), ("isBind", 0));
        return Sent(server);
    }

    /// <summary>A captcha whose digits are 1234.</summary>
    private static async Task<string> Picture(TestServer server, TestApp app)
    {
        server.Game.Controls.Run("code", "1234");
        var captcha = await app.Get<ResponseModelOfCaptchaResponseModel>(RequestPaths.GetCaptchaUrl, ("width", 550), ("height", 250));
        // Lifts the fixed code again, so that the codes sent to phones and mailboxes are made up
        // as usual.
        server.Game.Controls.Run("code");
        Assert.NotEmpty(Convert.FromBase64String(captcha.data!.image!));
        return captcha.data.token!;
    }

    /// <summary>
    /// Takes the first word of the last message, which is the code in texts and mails alike.
    /// </summary>
    private static string Sent(TestServer server) => server.Game.Controls.Outbox[^1].Text.Split(' ')[0];
}
