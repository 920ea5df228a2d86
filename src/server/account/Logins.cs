using System.Net.Mail;
using System.Security.Cryptography;

namespace Server;

/// <summary>
/// How players show who they are: a phone number, a mail address, an account of another service. A player can have several,
/// each of them leads to one player.
/// </summary>
internal sealed class Logins(Services services)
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

    /// <summary>The same account is written in several ways.</summary>
    public string NameOf(LoginType kind, string account) => kind switch
    {
        LoginType.LOGIN_TYPE_DEFAULT => NumberOf(account),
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
    /// The digits of a phone number like "49-0170…" as they are kept. Older accounts stand under what was typed then, with a 0 or without,
    /// and who types the same finds the same.
    /// </summary>
    private string NumberOf(string account)
    {
        if (account.Split('-', 2) is not [var country, var rest])
            return DigitsOf(account);
        var (code, typed) = (DigitsOf(country), DigitsOf(rest));
        var number = WithoutCode(typed, code);
        // A 0 in front is for calls within the country. Only in Italy it belongs to the number.
        string[] ways = code == "39" ? [typed, number] : [typed, number.TrimStart('0'), $"0{number.TrimStart('0')}"];
        return code + (Array.Find(ways, way => Find(LoginType.LOGIN_TYPE_DEFAULT, code + way) is not null) ?? ways[1]);
    }

    /// <summary>Some type the dialling code once more, though it stands in front of the field.</summary>
    private static string WithoutCode(string typed, string code)
    {
        if (typed.StartsWith($"00{code}", StringComparison.Ordinal))
            return typed[(2 + code.Length)..];
        // Numbers may begin with their own country's code. One that is longer than those has it twice.
        var longest = code switch { "1" => 0, "64" or "65" => 8, "49" or "55" => 11, _ => 10 };
        return typed.StartsWith(code, StringComparison.Ordinal) && typed.Length > longest ? typed[code.Length..] : typed;
    }

    private static string DigitsOf(string text) => string.Concat(text.Where(char.IsAsciiDigit));

    private static byte[] Hash(string digest, byte[] salt, int rounds) =>
        Rfc2898DeriveBytes.Pbkdf2(digest, salt, rounds, HashAlgorithmName.SHA256, 32);
}
