using Qel.Protocol.Http;

namespace Server.Account;

/// <summary>Signing in and out, and the record of the signed-in user.</summary>
internal sealed class SignInFeature(Services services) : Feature
{
    // What the app tells refusals apart by.
    private const int UnknownMail = 208;
    private const int WrongPassword = 304;
    private const int PhoneHasEnded = 406;
    private const int HasSignedUp = 426;
    private const int FindsGuest = 427;
    private const int LeavesGuest = 428;

    private readonly Accounts accounts = services.Accounts;
    private readonly Logins logins = services.Logins;
    private readonly Codes codes = services.Codes;
    private readonly Captchas captchas = new(services);
    private readonly NewDevices newDevices = new(services);
    private readonly LoginSettings settings = services.Settings.Get<LoginSettings>();

    public override void Open(Api api)
    {
        api.Post(RequestPaths.LoginOauthUrl, SignIn);
        api.Get(RequestPaths.GetTokenUrl, request =>
        {
            services.News.DropShown(request);
            return Describe(request.Player, accounts.Show(request.Token));
        });
        api.Get(RequestPaths.LogoutOauthUrl, request => accounts.SignOut(request.Token));
        api.Get(RequestPaths.GetCaptchaUrl,
            request => captchas.Make(request.Int("width", 550, 100, 1100), request.Int("height", 250, 50, 500), request));
        api.Get(RequestPaths.SendLoginCodeUrl, SendCode);
        api.Get(RequestPaths.GetDeviceOauthUrl, request => new DeviceOauthModel { code = newDevices.Look(request.Player, request.Device) });
        api.Get(RequestPaths.GetResendDeviceAuthUrl, AskAgain);
        api.Control("phone-login", "DAYS: in so many days nobody can log in by phone any more",
            words => logins.PhoneLoginEnd = services.Clock.Now + long.Parse(words[0]) * Clock.Day);
        api.Control("signout", ": the newest player's logins end on all devices", _ => accounts.SignOutEverywhere(accounts.Newest));
        api.Control("code", "DIGITS: captchas and codes begin so; without digits it is up to chance",
            words => codes.Chosen = words.FirstOrDefault(""));
    }

    /// <summary>Null when an account of another service was only linked.</summary>
    private OauthResponseModel? SignIn(Request request)
    {
        var kind = request.Choice<LoginType>("userType");
        var account = request.Text("account");
        if (kind == LoginType.LOGIN_TYPE_TOURISTS)
            return SignInGuest(request);

        var name = logins.NameOf(kind, account);
        var player = logins.Find(kind, name);
        if (request.Int("deviceAuth", 0) == 1)
        {
            newDevices.Confirm(player ?? throw Refusal.Malformed("account"), request.Device, request.Text("accessKey"));
            return SignIn(player, request);
        }
        Prove(request, kind, name, player);
        if (request.Int("isBind", 0) == 1)
        {
            logins.Add(request.Member, kind, name);
            return null;
        }
        if (player is null)
            return SignUp(request, kind, name);
        newDevices.Check(player, request.Device, account);
        return SignIn(player, request);
    }

    /// <summary>Signs in whoever has proved all that he must. If he would leave a guest behind, he is told first.</summary>
    private OauthResponseModel SignIn(Player player, Request request)
    {
        if (request.Text("guest") is "ask" or "mine" && accounts.GuestOn(request.Device, request.Token) is { } guest)
            throw new Refusal("@Server_GuestStays", guest.Coins) { Status = 200, Code = LeavesGuest };
        newDevices.Forget(player, request.Device);
        return WelcomeBack(player, request);
    }

    /// <summary>
    /// A guest has no secret but the device that he plays on; on another one he begins anew. One who has signed up, and may not have heard
    /// of it, is told how.
    /// </summary>
    private OauthResponseModel SignInGuest(Request request)
    {
        if (FindHere(request.Long("account", 0), request) is not { } known)
            return Welcome(accounts.Create(LoginType.LOGIN_TYPE_TOURISTS, request.Language), request);
        return known.IsGuest
            ? WelcomeBack(known, request)
            : throw new Refusal("@Server_HasSignedUp", request.Say(WayOf(known))) { Code = HasSignedUp };
    }

    /// <summary>The player of this number, if he has played on this device.</summary>
    private Player? FindHere(long uid, Request request) =>
        accounts.Find(uid) is { } player && accounts.Knows(player, request.Device) ? player : null;

    /// <summary>
    /// Whose coins a new member may take over. If other members have played here since, the app names him, as the button for guests does.
    /// </summary>
    private Player? FindGuest(Request request) => accounts.GuestOn(request.Device, request.Token)
        ?? (FindHere(request.Long("guestUid", 0), request) is { IsGuest: true } guest ? guest : null);

    /// <summary>What the player has signed up with.</summary>
    private static string WayOf(Player player) => player.Profile.Kind switch
    {
        LoginType.LOGIN_TYPE_DEFAULT => "@PhoneNumber",
        LoginType.LOGIN_TYPE_Email => "@Email_Title",
        LoginType.LOGIN_TYPE_FACEBOOK => "Facebook",
        _ => "Google",
    };

    /// <summary>Ends the request when the secret that came along is wrong.</summary>
    private void Prove(Request request, LoginType kind, string name, Player? player)
    {
        switch (kind)
        {
            case LoginType.LOGIN_TYPE_DEFAULT:
                codes.Use(CodeUse.SignsInByPhone, name, request.Device, request.Text("accessKey"));
                break;
            case LoginType.LOGIN_TYPE_Email when request.Int("isRegister", 0) == 1:
                if (player is not null)
                    throw new Refusal("@Server_MailTaken") { Code = UnknownMail };
                codes.Use(CodeUse.SignsUpByMail, name, request.Device, request.Text("code"));
                break;
            case LoginType.LOGIN_TYPE_Email:
                ProvePassword(request, name, player);
                break;
            case LoginType.LOGIN_TYPE_FACEBOOK or LoginType.LOGIN_TYPE_Google or LoginType.LOGIN_TYPE_APPLE or LoginType.LOGIN_TYPE_WECHAT:
                // The other service would be asked here.
                if (!TestProof.Holds(name, request.Text("accessKey")))
                    throw new Refusal("@Server_NoProof");
                break;
            default:
                throw new Refusal("@Server_NoSuchLogin");
        }
    }

    private void ProvePassword(Request request, string address, Player? player)
    {
        if (player is null)
            throw new Refusal("@Server_NoSuchMail") { Status = 200, Code = UnknownMail };
        // A new password is counted anew: whoever has set it has proved that the mailbox is his.
        var what = services.Limits.By(request.Device, player, $"password {address} {logins.PasswordOf(address)}");
        if (!accounts.Knows(player, request.Device) && services.Limits.IsReached(what, settings.WrongPasswordsPerHour))
            throw newDevices.AskByMail(player, address, logins.IsPassword(address, request.Text("password"), request), request);
        services.Limits.Check(what, settings.WrongPasswordsPerHour);
        if (!logins.HasPassword(address))
            throw new Refusal("@Server_NoPassword") { Status = 200, Code = WrongPassword };
        if (logins.IsPassword(address, request.Text("password"), request))
            return;
        services.Limits.Count(what);
        throw new Refusal("@Server_WrongPassword") { Status = 200, Code = WrongPassword, Keeps = true };
    }

    /// <summary>
    /// A guest who signs up keeps all that he has; who has not played here yet gets an account and its gifts. After a log-out the app
    /// has him asked which of them he is.
    /// </summary>
    private OauthResponseModel SignUp(Request request, LoginType kind, string name)
    {
        var answer = request.Text("guest");
        var guest = answer == "stays" ? null : FindGuest(request);
        if (answer == "ask" && guest is not null)
            throw new Refusal("@Server_WhoseGuest", guest.Coins) { Status = 200, Code = FindsGuest };
        var player = guest is null ? accounts.Create(kind, request.Language) : accounts.Promote(guest, kind);
        logins.Add(player, kind, name);
        if (kind == LoginType.LOGIN_TYPE_Email)
        {
            logins.SetPassword(name, request.Text("password"), request);
            player.Did(new ConfirmedMail());
        }
        if (guest is null)
            return Welcome(player, request);
        // He has been welcomed as a guest. Guests have no name of their own, so he is asked for one now.
        services.News.Drop(player, NewsKind.Welcome);
        services.News.Drop(player, NewsKind.Name);
        if (!services.Switches.IsSettled)
            services.News.Add(player, NewsKind.Name, player.Uid);
        return WelcomeBack(player, request);
    }

    private OauthSendResponseModel SendCode(Request request)
    {
        if (logins.PhoneLoginEnd <= services.Clock.Now)
            throw new Refusal("@Login_Mothods") { Code = PhoneHasEnded };
        codes.UsePicture(request);
        codes.Send(CodeUse.SignsInByPhone, logins.PhoneOf(request.Text("account")), request);
        return new() { timeLeft = settings.ResendSeconds, code = "" };
    }

    private OauthDeviceCode AskAgain(Request request) => throw newDevices.AskAgain(request);

    /// <summary>The first sign-in.</summary>
    private OauthResponseModel Welcome(Player player, Request request)
    {
        if (!services.Switches.IsSettled)
        {
            services.News.Add(player, NewsKind.Name, player.Uid);
            services.News.Add(player, NewsKind.Welcome, player.Uid);
        }
        return Describe(player, accounts.SignIn(player, request.Device));
    }

    private OauthResponseModel WelcomeBack(Player player, Request request)
    {
        services.CatchUp(player);
        return Describe(player, accounts.SignIn(player, request.Device));
    }

    private OauthResponseModel Describe(Player player, OauthTokenInfo token)
    {
        var user = Show(player, token);
        if (services.News.Tell(player, NewsKind.Name, user).Count > 0)
            user.newUser = 1;
        if (services.News.Tell(player, NewsKind.Welcome, user).Count > 0)
            user.newRegisterItems = [.. accounts.Gifts.Select(gift => services.Items.Show(gift, player.Language))];
        return user;
    }

    private OauthResponseModel Show(Player player, OauthTokenInfo token) => services.Fill(player, new OauthResponseModel
    {
        uid = player.Uid,
        username = player.Profile.Name,
        goBit = services.Switches.FeatureMask,
        editNameNum = services.Switches.IsSettled ? 0 : player.Profile.Renames, // above 0 the app asks a new player for his name
        mobile = logins.NameOf(player, LoginType.LOGIN_TYPE_DEFAULT),
        money = player.Cents / 100.0,
        diamond = player.Balance(BusiType.Diamond),
        coin = player.Coins,
        ticket = player.Balance(BusiType.Ticket),
        coupon = player.Balance(BusiType.Coupon),
        avatar = player.Profile.Avatar,
        email = logins.NameOf(player, LoginType.LOGIN_TYPE_Email),
        emailVfStatus = logins.NameOf(player, LoginType.LOGIN_TYPE_Email).Length > 0 ? EmailVfStatus.Verified : EmailVfStatus.NotVerified,
        myInviteCode = "",
        avatarFrame = "",
        CreatedAt = player.Profile.CreatedAt,
        userIdentity = player.Profile.Identity,
        paypalAccount = "",
        token = token,
    });
}
