using System.Security.Cryptography;
using System.Text;
using Qel.Protocol;

namespace Server;

/// <summary>Players, the devices they use, and the tokens that prove who they are.</summary>
internal sealed class Accounts(Services services)
{
    internal static readonly string[] Tables =
    [
        """
        create table accounts (uid integer primary key autoincrement, kind integer not null, name text not null, avatar text not null,
            language integer not null, isVip integer not null default 0, createdAt integer not null);
        insert into sqlite_sequence values ('accounts', 100000);
        create table devices (uid integer not null references accounts, device text not null, seenAt integer not null, primary key (uid, device)) without rowid;
        create table tokens (hash blob primary key, uid integer not null references accounts, device text not null, expiresAt integer not null) without rowid;
        create index tokensOfPlayer on tokens (uid);
        """,
    ];

    readonly Database database = services.Database;
    readonly Clock clock = services.Clock;
    readonly AccountSettings settings = services.Settings.Get<AccountSettings>();

    /// <summary>The picture of somebody who has not chosen one.</summary>
    public static string AvatarOf(long number) => $"avatars/{number % 8 + 1}.png";

    /// <summary>Makes an account with its opening balance.</summary>
    public Player Create(LoginType kind, Language language) => database.Do(() =>
    {
        database.Run($"insert into accounts (kind, name, avatar, language, createdAt) values ({kind}, '', '', {language}, {clock.Now})");
        var uid = database.One<long>($"select last_insert_rowid()");
        database.Run($"update accounts set name = {$"Player{uid % 100000}"}, avatar = {AvatarOf(uid)} where uid = {uid}");
        var player = Get(uid);
        player.Receive(Amount.Coins(settings.StartCoins), "@Server_Welcome");
        return player;
    });

    public Player? Find(long uid) => Read(database.One<Profile>($"select * from accounts where uid = {uid}"));

    public Player Get(long uid) => Find(uid) ?? throw new KeyNotFoundException($"There is no player {uid}.");

    /// <summary>Whether the player has signed in on this device before.</summary>
    public bool Knows(Player player, string device) => database.One<long>($"select count(*) from devices where uid = {player.Uid} and device = {device}") > 0;

    /// <summary>Signs the player in on a device. Only a hash of the token is kept, so this is the only moment to hand it out.</summary>
    public OauthTokenInfo SignIn(Player player, string device) => database.Do(() =>
    {
        var token = RandomNumberGenerator.GetHexString(48, lowercase: true);
        var expiresAt = clock.Now + settings.TokenDays * 86400L;
        database.Run($"delete from tokens where expiresAt <= {clock.Now}");
        database.Run($"insert into tokens values ({Hash(token)}, {player.Uid}, {device}, {expiresAt})");
        database.Run($"insert into devices values ({player.Uid}, {device}, {clock.Now}) on conflict do update set seenAt = excluded.seenAt");
        return Show(token);
    });

    /// <summary>Lets the same token live on: the app throws away what it gets when it only refreshes.</summary>
    public OauthTokenInfo Prolong(string token)
    {
        database.Run($"update tokens set expiresAt = {clock.Now + settings.TokenDays * 86400L} where hash = {Hash(token)}");
        return Show(token);
    }

    /// <summary>The player whose token this is. On another device than it was made for it is worth nothing.</summary>
    public Player? WhoHas(string token, string device) => token.Length == 0 ? null : Read(database.One<Profile>(
        $"select accounts.* from accounts join tokens using (uid) where hash = {Hash(token)} and device = {device} and expiresAt > {clock.Now}"));

    /// <summary>Remembers the language that a player reads.</summary>
    public Player Speak(Player player, Language language)
    {
        if (player.Language == language)
            return player;
        database.Run($"update accounts set language = {language} where uid = {player.Uid}");
        return Get(player.Uid);
    }

    public void SignOut(string token) => database.Run($"delete from tokens where hash = {Hash(token)}");

    public void SignOutEverywhere(Player player) => database.Run($"delete from tokens where uid = {player.Uid}");

    Player? Read(Profile? profile) => profile is null ? null : new Player(services, profile with { Avatar = services.Url(profile.Avatar) });

    OauthTokenInfo Show(string token) => new() { tokenType = "Bearer", tokenValue = token, expires = settings.TokenDays * 86400 };

    static byte[] Hash(string token) => SHA256.HashData(Encoding.UTF8.GetBytes(token));
}
