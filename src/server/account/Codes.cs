using System.Security.Cryptography;

namespace Server;

/// <summary>What a code proves.</summary>
internal enum CodeUse
{
    ReadsPicture,
    SignsInByPhone,
    BindsPhone,
    SendsFromPhone,
    SignsUpByMail,
    ResetsPassword,
    ConfirmsDevice,
    ConfirmsByMail,
}

/// <summary>
/// Short numbers that show that somebody reads a picture, a phone, a mailbox or another device of his. A code counts for a few
/// minutes and tries, once, and only on the device that asked for it.
/// </summary>
internal sealed class Codes(Services services)
{
    public static readonly string[] Tables =
    [
        """
        create table codes (use integer not null, receiver text not null, device text not null,
            code text not null, endsAt integer not null, tries integer not null, primary key (use, receiver, device)) without rowid;
        """,
    ];

    public const int Length = 6;

    // The app shows another picture then.
    private const int WrongPicture = 417;

    private readonly Database database = services.Database;
    private readonly Clock clock = services.Clock;
    private readonly LoginSettings settings = services.Settings.Get<LoginSettings>();

    /// <summary>Digits that all codes have from now on, for tests; empty for chance.</summary>
    public string Chosen { get; set; } = "";

    /// <summary>Sends a code as a mail or short message in the language of whoever asked for it.</summary>
    public void Send(CodeUse use, string to, Request request)
    {
        if (Renew(use, to, request.Device) is { } code)
            Send(to, code, request);
    }

    public void Send(string to, string code, Request request) =>
        services.Outbox.Send(to, request.Say("@Server_Code", code, settings.CodeSeconds / 60));

    /// <summary>The code that somebody will read: a new one, or after too many the last one.</summary>
    public string Issue(CodeUse use, string receiver, string device) =>
        Renew(use, receiver, device) ?? Last(use, receiver, device)!;

    /// <summary>Digits that nobody can guess, unless a test has chosen them.</summary>
    public string Invent(int length) => Chosen.Length >= length ? Chosen[..length] : RandomNumberGenerator.GetString("0123456789", length);

    /// <summary>Makes a code of the usual length.</summary>
    public string Make(CodeUse use, string receiver, string device) => Keep(use, receiver, device, Invent(Length));

    /// <summary>Lets a code count; an earlier one for the same use is worth nothing any more.</summary>
    public string Keep(CodeUse use, string receiver, string device, string code, int? tries = null)
    {
        database.Run($"delete from codes where endsAt <= {clock.Now}");
        database.Run($"""
            insert or replace into codes
            values ({use}, {receiver}, {device}, {code}, {clock.Now + settings.CodeSeconds}, {tries ?? settings.CodeTries})
            """);
        return code;
    }

    /// <summary>Has the device asked for a code that there isn't.</summary>
    public void Withhold(CodeUse use, string receiver, string device) => Keep(use, receiver, device, code: "", tries: 0);

    /// <summary>Whether the device is asked for a code that there is, though it may have been tried too often.</summary>
    public bool WasGiven(CodeUse use, string receiver, string device) => database.One<bool>(
        $"select code <> '' from codes where use = {use} and receiver = {receiver} and device = {device} and endsAt > {clock.Now}");

    /// <summary>Refuses a wrong code, which uses up a try; a right one can still be used.</summary>
    public void Check(CodeUse use, string receiver, string device, string code) =>
        Check(use, receiver, device, code, new Refusal("@Server_WrongCode") { Keeps = true });

    /// <summary>Refuses a wrong code; a right one is used up.</summary>
    public void Use(CodeUse use, string receiver, string device, string code)
    {
        Check(use, receiver, device, code);
        Forget(use, receiver, device);
    }

    /// <summary>Whoever was sent the code can't use it any more.</summary>
    public void Forget(CodeUse use, string receiver, string device) =>
        database.Run($"delete from codes where use = {use} and receiver = {receiver} and device = {device}");

    /// <summary>Refuses whoever has not read the picture that he was shown.</summary>
    public void UsePicture(Request request)
    {
        var token = request.Text("captchaToken");
        var refusal = new Refusal("@Server_WrongPicture") { Code = WrongPicture, Keeps = true };
        Check(CodeUse.ReadsPicture, token, request.Device, request.Text("captcha"), refusal);
        Forget(CodeUse.ReadsPicture, token, request.Device);
    }

    /// <summary>The code that the device was given, while it counts.</summary>
    public string? Last(CodeUse use, string receiver, string device) => database.One<string>($"""
        select code from codes
        where use = {use} and receiver = {receiver} and device = {device} and endsAt > {clock.Now} and tries > 0
        """);

    /// <summary>The newest code that still counts, for whoever may read it; empty when there is none.</summary>
    public string Waiting(CodeUse use, string receiver) => database.One<string>($"""
        select code from codes where use = {use} and receiver = {receiver} and endsAt > {clock.Now} and tries > 0 order by endsAt desc
        """) ?? "";

    /// <summary>For whom the device was asked for a code whose time is not over yet.</summary>
    public string? AskedFor(CodeUse use, string device) =>
        database.One<string>(
            $"select receiver from codes where use = {use} and device = {device} and endsAt > {clock.Now} order by endsAt desc");

    /// <summary>
    /// Makes a code, unless its reader has had too many already. Then there is none to send, and the last one goes on to count.
    /// Only without one the request is refused.
    /// </summary>
    private string? Renew(CodeUse use, string receiver, string device)
    {
        var (what, owner) = ($"{use} {receiver}", OwnerOf(use, receiver));
        if (!services.Limits.MaySend(what, device, owner))
            return Last(use, receiver, device) is null ? throw Refusal.TooOften : null;
        services.Limits.CountSent(what, device, owner);
        return Make(use, receiver, device);
    }

    /// <summary>Whom a code would let into his account; nobody if it proves something else.</summary>
    private Player? OwnerOf(CodeUse use, string receiver) => use switch
    {
        CodeUse.SignsInByPhone => services.Logins.Find(LoginType.LOGIN_TYPE_DEFAULT, receiver),
        CodeUse.ResetsPassword => services.Logins.Find(LoginType.LOGIN_TYPE_Email, receiver),
        _ => null,
    };

    private void Check(CodeUse use, string receiver, string device, string code, Refusal refusal)
    {
        if (Last(use, receiver, device) == code)
            return;
        database.Run($"update codes set tries = tries - 1 where use = {use} and receiver = {receiver} and device = {device}");
        throw refusal;
    }
}
