using System.Net.Mail;
using System.Security.Cryptography;
using System.Text.RegularExpressions;

namespace Server;

/// <summary>
/// How players show who they are: a phone number, a mail address, an account of another service. A player can have several,
/// each of them leads to one player.
/// </summary>
internal sealed partial class Logins(Services services)
{
    public static readonly string[] Tables =
    [
        """
        create table logins (kind integer not null, name text not null, uid integer not null references accounts,
            password text not null default '', primary key (kind, name), unique (uid, kind)) without rowid;
        """,
    ];

    private readonly Database database = services.Database;
    private readonly int rounds = services.Settings.Get<LoginSettings>().PasswordRounds;

    /// <summary>From when on phone numbers can't sign in any more.</summary>
    public long PhoneLoginEnd { get; set; } = services.Settings.Get<LoginSettings>().PhoneLoginEnds.ToUnixTimeSeconds();

    /// <summary>
    /// The dialling code of a phone number, and what people type behind it although it isn't part of the number: the code once more, and
    /// the 0 for calls within the country. No mobile number of 11 digits begins with its own country's code, but for an area of Brazil,
    /// and none in North America with a 1.
    /// </summary>
    [GeneratedRegex(@"^(1|7|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58]|\d{3})(?:00\1|(?=1|\d{11})(?!55\d{9}$)\1)?0*")]
    private static partial Regex DiallingCode { get; }

    /// <summary>The same account is written in several ways.</summary>
    public string NameOf(LoginType kind, string account) => kind switch
    {
        LoginType.LOGIN_TYPE_DEFAULT => NumberOf(string.Concat(account.Where(char.IsAsciiDigit))),
        LoginType.LOGIN_TYPE_Email => account.ToLowerInvariant(),
        _ => account,
    };

    /// <summary>
    /// The digits of a number with its country, which must look like one. An app that has no countries yet sends nothing before the hyphen.
    /// </summary>
    public string PhoneOf(string account)
    {
        var phone = NameOf(LoginType.LOGIN_TYPE_DEFAULT, account);
        var hasCountry = !account.StartsWith('-');
        return hasCountry && phone.Length is >= 7 and <= 15 ? phone : throw new Refusal("@Server_WrongNumber");
    }

    /// <summary>A mail address as it is kept, which must look like one.</summary>
    public static string MailOf(string text) =>
        MailAddress.TryCreate(text, out var address) && address.Address == text && address.Host.Contains('.') && text.Length <= 100
            ? text.ToLowerInvariant()
            : throw new Refusal("@emailWrong1");

    public Player? Find(LoginType kind, string name) =>
        services.Accounts.Find(database.One<long>($"select uid from logins where kind = {kind} and name = {name}"));

    /// <summary>What the player signs in with in this way; empty when he can't.</summary>
    public string NameOf(Player player, LoginType kind) =>
        database.One<string>($"select name from logins where uid = {player.Uid} and kind = {kind}") ?? "";

    /// <summary>Lets the player sign in so from now on; refused when somebody else does.</summary>
    public void Add(Player player, LoginType kind, string name)
    {
        database.Run($"insert into logins (kind, name, uid) values ({kind}, {name}, {player.Uid}) on conflict do nothing");
        if (NameOf(player, kind) != name)
            throw new Refusal(Find(kind, name) is null ? "@Server_LinkedAlready" : "@Server_LinkedElsewhere");
    }

    /// <summary>Keeps a password, of which the app sends a digest, in a form that takes long to guess from.</summary>
    public void SetPassword(string address, string digest, Request request)
    {
        var password = request.Aside("new password", () =>
        {
            var salt = RandomNumberGenerator.GetBytes(16);
            return $"{rounds}:{Convert.ToBase64String(salt)}:{Convert.ToBase64String(Hash(digest, salt, rounds))}";
        });
        database.Run($"update logins set password = {password} where kind = {LoginType.LOGIN_TYPE_Email} and name = {address}");
    }

    /// <summary>An address that was only linked has none until its player sets one by a mailed code.</summary>
    public bool HasPassword(string address) => PasswordOf(address).Length > 0;

    public bool IsPassword(string address, string digest, Request request)
    {
        if (PasswordOf(address).Split(':') is not [var slowness, var salt, var hash])
            return false;
        var tried = request.Aside(salt, () => Hash(digest, Convert.FromBase64String(salt), int.Parse(slowness)));
        return CryptographicOperations.FixedTimeEquals(Convert.FromBase64String(hash), tried);
    }

    /// <summary>As it is kept; empty where there is none.</summary>
    public string PasswordOf(string address) =>
        database.One<string>($"select password from logins where kind = {LoginType.LOGIN_TYPE_Email} and name = {address}") ?? "";

    public void Forget(Player player)
    {
        database.Run($"delete from codes where receiver in (select name from logins where uid = {player.Uid})");
        database.Run($"delete from logins where uid = {player.Uid}");
    }

    /// <summary>
    /// A number as it is kept. Older accounts stand under what was typed then, with a 0 or without, and who types the same finds the same.
    /// </summary>
    private string NumberOf(string typed)
    {
        var (number, withZero) = (DiallingCode.Replace(typed, "$1"), DiallingCode.Replace(typed, "${1}0"));
        return database.One<string>($"""
            select name from logins where kind = {LoginType.LOGIN_TYPE_DEFAULT} and name in ({typed}, {number}, {withZero})
            order by name = {typed} desc
            """) ?? number;
    }

    private static byte[] Hash(string digest, byte[] salt, int rounds) =>
        Rfc2898DeriveBytes.Pbkdf2(digest, salt, rounds, HashAlgorithmName.SHA256, 32);
}
