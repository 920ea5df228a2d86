/*
 * Checks what the app's web requests send and what their callbacks get back. A test sends through
 * UnityNetworkManager, either to the Server of NetWorld or to a LoopbackServer with a scripted
 * answer, lets time pass, and then compares the notes in mCalls with what it expects. Callbacks
 * wait for a frame, so a new note can be expected only after the Pass that delivers it. Get and
 * Note are the shared ways to send a request and to write down its result.
 */
using System.Net;
using Corvane.Localization;
using Engine.Tests;

namespace Game.Tests.Net;

public sealed class RequestTests : NetWorld
{
    private readonly List<string> mCalls = [];

    public RequestTests() => Features = [static _ => new EchoFeature()];

    [Fact]
    public void Signed_requests_bring_records_in_a_later_frame_whatever_the_player_typed()
    {
        const string typed = "1+1=2 & 100% #ok é";
        SignIn();

        // The account is escaped here and the captcha is not, yet both must arrive readable: the
        // account is decoded just once, "%41" comes back as "A", and the bare "&" does not split
        // the query.
        Get<ResponseModelOfOauthSendResponseModel>(HttpProtocolUrls.SendLoginCodeUrl, (reply, _) => mCalls.Add(reply!.data!.code!),
            ("account", WebUtility.UrlEncode(typed)), ("captcha", "%41 b&c"));
        Dictionary<string, string>? fields = new() { ["name"] = typed };
        var url = HttpProtocolUrls.MakePostUrl(HttpProtocolUrls.PreServeTraderHostUrl, HttpProtocolUrls.SetUserAvatarUrl, ref fields);
        UnityNetworkManager.RequestPostDic<ResponseModelOfSetAvatarResponseModel>(url, fields, (reply, _) => mCalls.Add(reply!.data!.url!),
            [[1, 2], [3]], false);
        // The answers may be in after this, but without a frame no callback has run.
        Settle();
        Assert.Empty(mCalls);
        Pass(0.1);

        // Sorting makes the check independent of which answer comes first. The two binary parts
        // come back as hex, 0102 and 03.
        Assert.Equal([typed + "A b&c", typed + " 0102 03"], mCalls.Order().Reverse());
    }

    /// <summary>
    /// An error takes its code from the body when that is JSON, so "400 Bad" with "{}" gives 0 and
    /// not 400; when the body cannot be read, the status counts, as in "500 busy". A success with
    /// an empty or unreadable body gives neither a record nor an error.
    /// </summary>
    [Theory]
    [InlineData("200 OK", """{"code":200,"message":"","data":{"time":5}}""", "5", "5")]
    [InlineData("200 OK", "", "nothing", "nothing")]
    [InlineData("200 OK", "<html>", "nothing", "nothing")]
    [InlineData("400 Bad", """{"code":1001,"message":"No more"}""", "1001 No more", "1001 No more")]
    [InlineData("500 Broken", "<html>", "500 busy", "500 busy")]
    [InlineData("400 Bad", "{}", "0 ", "0 ")]
    [InlineData("401 Who", """{"code":401,"message":"Sign in"}""", "401 Sign in", "401 Sign in")]
    [InlineData("200 OK", "cut", "0 busy", "0 busy")]
    [InlineData("", "", "0 busy", "0 busy")]
    public void Callers_get_a_record_or_an_error_or_neither(string status, string body, string got, string posted)
    {
        OpenPages(); // the mask is a window
        // An empty status makes the server reply with nothing at all. For "cut" the header
        // promises 99 bytes and 3 follow, so the answer breaks off. The other bodies are ASCII, so
        // their length in characters is also their length in bytes.
        using var server = new LoopbackServer(_ => status.Length == 0
            ? ""
            : $"HTTP/1.1 {status}\nConnection: close\nContent-Length: {(body == "cut" ? 99 : body.Length)}\n\n{body}");

        UnityNetworkManager.RequestGet<ResponseModelOfCommonTime>(server.Url, Note, true);
        Assert.True(UILoadingMaskPage.IsShowing);
        Pass(0.1);
        UnityNetworkManager.RequestPostDic<ResponseModelOfCommonTime>(server.Url, [], Note, true);
        Pass(0.1);
        UnityNetworkManager.RequestPostDic(server.Url, [],
            (code, text, error) => mCalls.Add($"{code} {text}{(error is null ? "" : " failed")}"), null,
            static code => code is not (200 or 423), false);
        Pass(0.1);

        var isCut = body == "cut";
        // Without a complete answer the code is 0; otherwise it is the start of the status, such
        // as 400.
        var code = status.Length == 0 || isCut ? "0" : status[..3];
        Assert.Equal([got, posted, $"{code} {(isCut ? "" : body)}{(code == "200" ? "" : " failed")}"], mCalls);
        Assert.False(UILoadingMaskPage.IsShowing);
    }

    [Fact]
    public void An_answer_is_late_by_its_own_time_not_by_the_clock_on_the_wall_or_a_slow_frame()
    {
        var wall = new WallClock(Time);
        _ = new GameLoop(wall);
        using var release = new ManualResetEventSlim();
        using var server = new LoopbackServer(_ =>
        {
            release.Wait();
            // 19 characters of JSON and 5 spaces make up the 24 bytes announced.
            return "HTTP/1.1 200 OK\nConnection: close\nContent-Length: 24\n\n{\"data\":{\"time\":5}}     ";
        });
        Send();
        wall.Shift = TimeSpan.FromHours(3);
        release.Set();
        // Has to come before the clock moves: the answer is then in before the minute passes, and
        // 60 seconds, far over the limit of 10, do not make it late.
        Settle();
        // The app may have been in the background since the answer came.
        Time.Advance(TimeSpan.FromMinutes(1));
        Pass(0.1);
        Assert.Equal(["5"], mCalls);

        release.Reset();
        Send();
        wall.Shift = TimeSpan.FromHours(-3);
        // 9.9 seconds leave the request alive, though the wall clock has gone back; the next 0.1
        // reaches the limit of 10 and ends it with 408.
        Time.Advance(TimeSpan.FromSeconds(9.9));
        Loop.Step();
        Assert.Single(mCalls);
        Time.Advance(TimeSpan.FromSeconds(0.1));
        Pass(0.1);
        release.Set();

        Assert.Equal(["5", "408 busy"], mCalls);

        void Send() => UnityNetworkManager.RequestGet<ResponseModelOfCommonTime>(server.Url, Note, false);
    }

    [Fact]
    public void An_outdated_app_is_told_so_after_each_callback()
    {
        MessageHandler handler = _ => mCalls.Add("upgrade");
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.NotifyNeedForceUpgrade, handler);
        Server.Controls.NeedsUpgrade = true;

        // Both requests are under way before a frame passes, and both callbacks throw. The order
        // expected below shows that a throwing callback holds up neither its own upgrade message
        // nor the next callback.
        for (var i = 0; i < 2; i++)
            Get<ResponseModelOfLoginTipsResponse>(HttpProtocolUrls.GetLoginTipsUrl, (_, error) =>
            {
                mCalls.Add($"{error!.code}");
                throw new InvalidOperationException("a page's fault");
            });
        Pass(0.1);

        Assert.Equal(["505", "upgrade", "505", "upgrade"], mCalls);
        Assert.All(Caught, static fault => Assert.Equal("a page's fault", fault.Message));
        Caught.Clear();
        EventTrigger.UnRegisterMessageHandler((int)UIEventUsage.NotifyNeedForceUpgrade, handler);
    }

    [Fact]
    public void The_log_tells_of_requests_but_of_no_secret()
    {
        var log = new List<string>();
        ApplicationManager.mIsDebugLog = true;
        // Set before SignIn, so that the exchange which brings the token is watched too.
        Log.Sink = (_, line) => log.Add(line);

        var user = SignIn();
        Get<ResponseModelOfOauthResponseModel>(HttpProtocolUrls.GetTokenUrl, static (_, _) => { }, ("token", "push-1"), ("tokenType", "2"));
        Dictionary<string, string>? fields = new()
        {
            ["accessKey"] = "key-1",
            ["password"] = "digest&1",
            ["code"] = "code-1",
            ["account"] = "shown",
        };
        // Nothing is posted with these fields: building the address already logs them, which is
        // why "account=shown" is expected below.
        HttpProtocolUrls.MakePostUrl(HttpProtocolUrls.PreServeTraderHostUrl, HttpProtocolUrls.LoginOauthUrl, ref fields);
        Pass(0.1);

        var text = string.Join('\n', log);
        Assert.All([user.token!.tokenValue!, "push-1", "key-1", "digest", "code-1"], secret => Assert.DoesNotContain(secret, text));
        // Keeps an empty log from passing the check above.
        Assert.All(["account=shown", "tokenType=2", "\"code\":200", $"\"uid\":{user.uid}"], part => Assert.Contains(part, text));
    }

    /// <summary>
    /// A stored token wins. Without one, type 100 takes the token kept under the member's id and
    /// type 999 the one under the guest's id: guest 8 sends "guest 8", while guest 0 sends nothing,
    /// even though there is a token for member 7.
    /// </summary>
    [Theory]
    [InlineData("Bearer a", 0, 0, 0, "Bearer a", false)]
    [InlineData("", 100, 7, 0, "member 7", true)]
    [InlineData("", 999, 7, 8, "guest 8", true)]
    [InlineData("", 999, 7, 0, null, true)]
    public void The_first_request_of_a_run_carries_the_token_of_the_last(string token, int accountType, int member, int guest, string? sent,
        bool beginsSignedOut)
    {
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.LastRecordAuthorToken, token);
        PlayerPrefsManager.SetInt(PlayerPrefsKeyDefine.LastEntryAccountType, accountType);
        PlayerPrefsManager.SetLong(PlayerPrefsKeyDefine.LastRecordUserID, member);
        PlayerPrefsManager.SetLong(PlayerPrefsKeyDefine.LastVisitorUserID, guest);
        PlayerPrefsManager.SetString("LastRecordToken7", "member 7");
        PlayerPrefsManager.SetString("LastRecordToken8", "guest 8");

        StartNetwork();

        Assert.Equal(sent, UnityNetworkManager.DefaultHttpHead.GetValueOrDefault("Authorization"));
        Assert.Equal(beginsSignedOut, PlayerPrefsManager.HasKey(PlayerPrefsKeyDefine.IsLoginEntry));
        Assert.Equal("&identity=app.brenlo&platform=2&version=1.2.3&uuid=device-1&idfa=advert-id",
            UnityNetworkManager.GetDefaultRequestQueryStr());
    }

    [Fact]
    public void Servers_answer_in_the_language_of_the_app()
    {
        Assert.NotNull(Server);
        foreach (var language in new[] { LanguageType.zh_HK, LanguageType.en_US })
        {
            LanguageController.UpdateCurrentLanguage(language);
            UnityNetworkManager.SwitchLanguage();
            // Nobody is signed in, so the server refuses with 401. Chinese characters lie above
            // 'z' and plain English letters do not, which tells the languages apart without
            // quoting a message.
            Get<ResponseModelOfWalletResponse>(HttpProtocolUrls.GetMyWalletUrl,
                (_, error) => mCalls.Add($"{error!.code} {error.message!.Any(static letter => letter > 'z')}"));
            Pass(0.1);
        }
        Assert.Equal(["401 True", "401 False"], mCalls);
    }

    /// <summary>
    /// An error goes first, then the time in the record; "nothing" stands for no record or one
    /// without data. The localized busy text is shortened to "busy", so the expectations hold in
    /// any language.
    /// </summary>
    private void Note(ResponseModelOfCommonTime? reply, HttpErrorResponse? error)
    {
        var busy = LocalizationManager.GetLocalizationByKey("@SystemBusy");
        mCalls.Add(error is not null
            ? $"{error.code} {(error.message == busy ? "busy" : error.message)}"
            : reply?.data is { } data
            ? $"{data.time}"
            : "nothing");
    }

    private static void Get<T>(string path, Action<T?, HttpErrorResponse?> callback, params (string Name, string Value)[] fields) where T
        : class =>
        UnityNetworkManager.RequestGet(HttpProtocolUrls.MakeGetUrl(HttpProtocolUrls.PreServeTraderHostUrl, path,
            fields.ToDictionary(static field => field.Name, static field => field.Value)),
            callback, false);
}
