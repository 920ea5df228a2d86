/*
 * Handles codes by mail and the linking of a mail address. SendCode mails a code, which sign-up
 * uses elsewhere and ResetPassword uses here. SendLink stores a secret in the mails table and
 * mails it as a link; opening that runs Confirm, which adds the login and raises ConfirmedMail.
 * That event and Check, by which the app asks for the state, both end in Reward, which pays once.
 * An address counts as proved when it stands in Logins, not when it stands in mails.
 */
using System.Security.Cryptography;
using Qel.Protocol.Http;

namespace Server.Account;

/// <summary>Codes by mail, for signing up and for new passwords, and linking an address by the link in a mail.</summary>
internal sealed class MailFeature(Services services) : Feature
{
    private const string Link = "mail";
    /// <summary>
    /// Also the key by which Check takes the message back, so Reward must send it under the same
    /// text.
    /// </summary>
    private const string RewardText = "@Server_LinkedMailText";
    private const int Taken = 208;

    private readonly Logins logins = services.Logins;
    private readonly Codes codes = services.Codes;
    private readonly LoginSettings settings = services.Settings.Get<LoginSettings>();

    /// <summary>
    /// The second step builds on the first and leaves uid, address, secret and endsAt, the order in
    /// which SendLink inserts without naming columns. Rows from before it get endsAt 0, so Confirm
    /// treats them as expired.
    /// </summary>
    public override IReadOnlyList<string> Tables =>
    [
        "create table mails (uid integer primary key, address text not null, secret text not null, isConfirmed integer not null default 0)",
        "alter table mails drop column isConfirmed; alter table mails add column endsAt integer not null default 0",
    ];

    public override void Open(Api api)
    {
        api.Post(RequestPaths.SendEmailUrl, SendCode);
        api.Post(RequestPaths.CheckCodeUrl,
            request => codes.Check(CodeUse.ResetsPassword, Logins.MailOf(request.Text("email")), request.Device, request.Text("code")));
        api.Post(RequestPaths.FindPwdUrl, ResetPassword);
        api.Post(RequestPaths.SetEmailUrl, SendLink);
        api.Get(RequestPaths.CheckEmailUrl, request => Check(request.Member));
        // Signing up by mail raises this event too, so Reward needs no call from there.
        api.On<ConfirmedMail>((player, _) => Reward(player));
        api.Control("confirm", ": opens the link in the newest mail", _ => services.Database.Do(() =>
        {
            // Each link lasts equally long under the same settings, so the one that ends last is
            // the newest.
            var secret = services.Database.One<string>($"select secret from mails order by endsAt desc");
            Confirm(secret ?? throw new ArgumentException("There is no such mail."));
        }));
        services.Links.Add(Link, Confirm);
        services.Accounts.Deleting += player => services.Database.Run($"delete from mails where uid = {player.Uid}");
    }

    private OauthSendCodeResponse SendCode(Request request)
    {
        var address = Logins.MailOf(request.Text("email"));
        var isNew = request.Int("type", min: 1, max: 2) == 1;
        // Refuses when the wish doesn't fit the address: type 1 with an address that has a player,
        // or type 2 with one that has none.
        if (isNew != logins.Find(LoginType.LOGIN_TYPE_Email, address) is null)
            throw isNew ? new Refusal("@Server_MailTaken") { Code = Taken } : new Refusal("@Server_NoSuchMail");
        codes.Send(isNew ? CodeUse.SignsUpByMail : CodeUse.ResetsPassword, address, request);
        return new() { timeLeft = settings.ResendSeconds, code = "", toPhone = "" };
    }

    private void ResetPassword(Request request)
    {
        var address = Logins.MailOf(request.Text("account"));
        codes.Use(CodeUse.ResetsPassword, address, request.Device, request.Text("code"));
        // The lookup also makes sure that there is a login row, since SetPassword only updates
        // one.
        services.Accounts.SignOutEverywhere(logins.Find(LoginType.LOGIN_TYPE_Email, address) ?? throw new Refusal("@Server_NoSuchMail"));
        // Wrong guesses are counted under the stored password, so a new one starts a new count at
        // sign-in.
        logins.SetPassword(address, request.Text("pwd"), request);
    }

    private EmailInfo SendLink(Request request)
    {
        var player = request.Member;
        var address = Logins.MailOf(request.Text("email"));
        // This refuses the player's own address as well, so a linked one gets no further mail.
        if (logins.Find(LoginType.LOGIN_TYPE_Email, address) is not null)
            throw new Refusal("@Server_MailInUse");
        var links = $"link {address}";
        // No owner is passed, so both shares apply: the one of this device and the one that all
        // devices have together for this address.
        if (!services.Limits.MaySend(links, request.Device))
            throw Refusal.TooOften;
        services.Limits.CountSent(links, request.Device);
        var secret = RandomNumberGenerator.GetHexString(32, lowercase: true);
        var end = services.Clock.Now + settings.LinkMinutes * 60;
        // The player is the primary key, so a new link replaces his last one, whose secret is then
        // found no more.
        services.Database.Run($"insert or replace into mails values ({player.Uid}, {address}, {secret}, {end})");
        services.Outbox.Send(address, request.Say("@Server_ConfirmMail"), services.Links.Url(Link, secret));
        return new() { timeLeft = settings.ResendSeconds, code = "" };
    }

    /// <summary>Opening the link proves the address.</summary>
    private string Confirm(string secret)
    {
        // With LinkMinutes at 30 a link works for 1800 seconds; in the second when endsAt is
        // reached it is already too old.
        var (uid, address) = services.Database.One<(long, string)>(
            $"select uid, address from mails where secret = {secret} and endsAt > {services.Clock.Now}");
        // Unknown, replaced and expired secrets all end here. No player is known then, so the
        // answer is in English.
        if (services.Accounts.Find(uid) is not { } player)
            return services.Texts.Say(Language.en_US, "@Server_OldLink");
        try
        {
            // The row in mails stays, so opening the link again in time succeeds again: Add
            // accepts a name that the player already has. It refuses when he has another address
            // or somebody else took this one meanwhile.
            logins.Add(player, LoginType.LOGIN_TYPE_Email, address);
            player.Did(new ConfirmedMail());
            return services.Texts.Say(player.Language, "@Server_MailConfirmed");
        }
        catch (Refusal refusal)
        {
            return services.Texts.Say(player.Language, refusal.Message);
        }
    }

    /// <summary>Whether the link was opened, and what that paid.</summary>
    private EmailStatus Check(Player player)
    {
        var address = logins.NameOf(player, LoginType.LOGIN_TYPE_Email);
        if (address.Length == 0)
            return new() { email = "", awardMsg = "", memberInfo = player.Balances(), emailVfStatus = (int)EmailVfStatus.NotVerified };
        var reward = Reward(player);
        // Must follow Reward, which may have sent this message just now.
        services.Messages.TakeBack(player, RewardText); // since the window that asks shows it
        return new()
        {
            email = address,
            awardMsg = "",
            memberInfo = player.Balances(reward),
            emailVfStatus = (int)EmailVfStatus.Verified,
        };
    }

    /// <summary>Paid once, when the address is proved, be it by signing up with it: the app may never ask.</summary>
    private ItemModelInfo[] Reward(Player player) => player.Once("mail", () =>
    {
        var coins = Amount.Coins(services.Settings.Get<Home.HomeSettings>().LinkReward);
        // The login must have been added before, or the message would name an empty address.
        var address = logins.NameOf(player, LoginType.LOGIN_TYPE_Email);
        services.Messages.Send(player, "@Server_LinkedMail", RewardText, null, address, coins.Text);
        return new[] { player.Receive(coins, "@Server_LinkedMail") };
    });
}
