namespace Server.Account;

/// <summary>
/// Asks whoever signs in on a new device for a code that the player's other devices show. Only while one of them looks for it:
/// otherwise nobody could read it.
/// </summary>
internal sealed class NewDevices(Services services)
{
    private readonly Codes codes = services.Codes;
    private readonly LoginSettings settings = services.Settings.Get<LoginSettings>();
    private readonly Dictionary<(long Uid, string Device), long> looks = [];

    /// <summary>The code that a new device waits for. A signed-in device asks all the time.</summary>
    public string Look(Player player, string device)
    {
        looks[(player.Uid, device)] = services.Clock.Now;
        return codes.Waiting(CodeUse.ConfirmsDevice, $"{player.Uid}");
    }

    /// <summary>Ends the sign-in with a question when the device is new. What has been stored for it stays.</summary>
    public void Check(Player player, string device, string account)
    {
        if (!services.Accounts.Knows(player, device) && IsWatched(player))
            throw Ask(player, device, account);
    }

    /// <summary>The device has signed in, so the others need not show its code any longer.</summary>
    public void Forget(Player player, string device) => codes.Forget(CodeUse.ConfirmsDevice, $"{player.Uid}", device);

    /// <summary>Asks once more whoever was asked before on this device.</summary>
    public Refusal AskAgain(Request request)
    {
        var device = request.Device;
        if (codes.AskedFor(CodeUse.ConfirmsByMail, device) is { } mailed)
        {
            var player = services.Accounts.Get(long.Parse(mailed));
            var address = services.Logins.NameOf(player, LoginType.LOGIN_TYPE_Email);
            return AskByMail(player, address, codes.WasGiven(CodeUse.ConfirmsByMail, mailed, device), request);
        }
        return codes.AskedFor(CodeUse.ConfirmsDevice, device) is { } uid
            ? Ask(services.Accounts.Get(long.Parse(uid)), device, request.Text("account"))
            : new Refusal("@Server_SignInAgain");
    }

    /// <summary>
    /// Once strangers have guessed too often at a password, the right one alone opens no new device: a code goes to the player's mailbox.
    /// A wrong one gets the same answer, so guessing on tells nothing, and the owner still gets in.
    /// </summary>
    public Refusal AskByMail(Player player, string address, bool isRight, Request request)
    {
        var (uid, device, mails) = ($"{player.Uid}", request.Device, $"confirm {address}");
        if (!services.Limits.MaySend(mails, device))
            return codes.AskedFor(CodeUse.ConfirmsByMail, device) == uid ? QuestionFor(address) : Refusal.TooOften;
        // What is withheld counts as well: else the limit would tell the right password.
        services.Limits.CountSent(mails, device);
        if (isRight)
            codes.Send(address, codes.Make(CodeUse.ConfirmsByMail, uid, device), request);
        else if (codes.Last(CodeUse.ConfirmsByMail, uid, device) is null)
            codes.Withhold(CodeUse.ConfirmsByMail, uid, device);
        return QuestionFor(address);
    }

    public void Confirm(Player player, string device, string code)
    {
        var isMailed = codes.AskedFor(CodeUse.ConfirmsByMail, device) == $"{player.Uid}";
        codes.Use(isMailed ? CodeUse.ConfirmsByMail : CodeUse.ConfirmsDevice, $"{player.Uid}", device, code);
    }

    private bool IsWatched(Player player)
    {
        var recently = services.Clock.Now - settings.WatchedSeconds;
        var watching = looks.Where(look => look.Key.Uid == player.Uid && look.Value >= recently && look.Value <= services.Clock.Now);
        return watching.Any(look => services.Accounts.IsSignedIn(player, look.Key.Device));
    }

    private Refusal Ask(Player player, string device, string account)
    {
        codes.Forget(CodeUse.ConfirmsByMail, $"{player.Uid}", device);
        codes.Issue(CodeUse.ConfirmsDevice, $"{player.Uid}", device);
        return QuestionFor(account);
    }

    /// <summary>The device hears for whom and how long, but not the code.</summary>
    private Refusal QuestionFor(string account) => new("@Server_NewDevice")
    {
        Status = 200,
        Code = 423,
        Keeps = true,
        Answer = new OauthDeviceCode { account = account, timeLeft = settings.ResendSeconds, length = Codes.Length, code = "" },
    };
}
