using System.Security.Cryptography;
using System.Text;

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
        create table devices (uid integer not null references accounts, device text not null, seenAt integer not null,
            primary key (uid, device)) without rowid;
        create table tokens (hash blob primary key, uid integer not null references accounts, device text not null,
            expiresAt integer not null) without rowid;
        create index tokensOfPlayer on tokens (uid);
        """,
        """
        alter table accounts add column renames integer not null default 1;
        alter table accounts add column frame integer not null default 0
        """,
    ];

    private readonly Database database = services.Database;
    private readonly Clock clock = services.Clock;
    private readonly AccountSettings settings = services.Settings.Get<AccountSettings>();

    /// <summary>An account ends: whoever keeps something personal about its player drops it, in the same transaction.</summary>
    public event Action<Player>? Deleting;

    /// <summary>A player has signed in. His app begins anew, and knows nothing that an earlier login has fetched.</summary>
    public event Action<Player>? SignedIn;

    /// <summary>What every new player gets.</summary>
    public Amount[] Gifts => [Amount.Coins(settings.StartCoins), Amount.Cents(settings.StartCents)];

    private long TokenEnd => clock.Now + settings.TokenDays * Clock.Day;

    /// <summary>The picture of somebody who has not chosen one.</summary>
    public static string AvatarOf(long number) => $"avatars/{number % 8 + 1}.png";

    /// <summary>Makes an account with its opening balance.</summary>
    public Player Create(LoginType kind, Language language) => database.Do(() =>
    {
        database.Run($"insert into accounts (kind, name, avatar, language, createdAt) values ({kind}, '', '', {language}, {clock.Now})");
        var uid = database.One<long>($"select last_insert_rowid()");
        database.Run($"update accounts set name = {$"Player{uid % 100000}"}, avatar = {AvatarOf(uid)} where uid = {uid}");
        var player = Get(uid);
        foreach (var gift in Gifts)
            player.Receive(gift, "@Server_Welcome");
        return player;
    });

    /// <summary>
    /// The guest who played on a device last. A device's number alone proves nothing:
    /// the guest's own token must come along, which may have ended.
    /// </summary>
    public Player? GuestOn(string device, string token)
    {
        var player = Find(database.One<long>($"select uid from tokens where hash = {Hash(token)} and device = {device}"));
        return player is { IsGuest: true } ? player : null;
    }

    /// <summary>Makes a guest's account one that lasts, with all that he has. His logins end, so nobody goes on as this guest.</summary>
    public Player Promote(Player guest, LoginType kind) => database.Do(() =>
    {
        database.Run($"delete from tokens where uid = {guest.Uid}");
        database.Run($"update accounts set kind = {kind} where uid = {guest.Uid}");
        return Get(guest.Uid);
    });

    public Player? Find(long uid) => Read(database.One<Profile>($"select * from accounts where uid = {uid}"));

    public Player Get(long uid) => Find(uid) ?? throw new KeyNotFoundException($"There is no player {uid}.");

    /// <summary>Who has joined last; for tests.</summary>
    public Player Newest =>
        Find(database.One<long>($"select max(uid) from accounts")) ?? throw new ArgumentException("There is no player yet.");

    /// <summary>Whether the player has signed in on this device before. One that doesn't say its number is always new.</summary>
    public bool Knows(Player player, string device) =>
        device.Length > 0 && database.One<long>($"select count(*) from devices where uid = {player.Uid} and device = {device}") > 0;

    public bool IsSignedIn(Player player, string device) =>
        database.One<long>($"select count(*) from tokens where uid = {player.Uid} and device = {device} and expiresAt > {clock.Now}") > 0;

    /// <summary>Signs the player in on a device. Only a hash of the token is kept, so this is the only moment to hand it out.</summary>
    public OauthTokenInfo SignIn(Player player, string device) => database.Do(() =>
    {
        var token = RandomNumberGenerator.GetHexString(48, lowercase: true);
        DropOldTokens(player);
        database.Run($"insert into tokens values ({Hash(token)}, {player.Uid}, {device}, {TokenEnd})");
        database.Run($"""
            insert into devices values ({player.Uid}, {device}, {clock.Now})
            on conflict do update set seenAt = excluded.seenAt
            """);
        SignedIn?.Invoke(player);
        return Show(token);
    });

    /// <summary>
    /// Lets in the player whose token this is, and notes which language he reads now. On another device than it was made for a token
    /// is worth nothing; used every now and then it never ends.
    /// </summary>
    public Player? Admit(string token, string device, Language language)
    {
        if (token.Length == 0)
            return null;
        var hash = Hash(token);
        var (uid, expiresAt) = database.One<(long, long)>($"select uid, expiresAt from tokens where hash = {hash} and device = {device}");
        if (expiresAt <= clock.Now)
            return null;
        if (expiresAt < TokenEnd - Clock.Day)
            database.Run($"update tokens set expiresAt = {TokenEnd} where hash = {hash}");
        database.Run($"update accounts set language = {language} where uid = {uid} and language != {language}");
        return Find(uid);
    }

    /// <summary>Ends one token, at the next request or command that uses it.</summary>
    public void SignOut(string token) => database.Run($"update tokens set expiresAt = 0 where hash = {Hash(token)}");

    /// <summary>Ends an account. Its books, and what others have seen of it, as a row of a ranking, stay without a name.</summary>
    public void Delete(Player player)
    {
        Deleting?.Invoke(player);
        services.Logins.Forget(player);
        database.Run($"delete from tokens where uid = {player.Uid}");
        database.Run($"delete from devices where uid = {player.Uid}");
        database.Run($"delete from done where uid = {player.Uid} and endsAt is not null"); // They repeat what he was told.
        database.Run($"update accounts set name = '', frame = 0 where uid = {player.Uid}");
        SetAvatar(player, AvatarOf(player.Uid));
    }

    /// <summary>Gives the player another picture. One that he had sent is not given out any longer.</summary>
    public void SetAvatar(Player player, string path)
    {
        var before = database.One<string>($"select avatar from accounts where uid = {player.Uid}")!;
        database.Run($"update accounts set avatar = {path} where uid = {player.Uid}");
        database.Afterwards(() => services.Files.Drop(before));
    }

    public void SignOutEverywhere(Player player) => database.Run($"update tokens set expiresAt = 0 where uid = {player.Uid}");

    /// <summary>The record of a token. One that the app has keeps its value: what a refresh returns is thrown away there.</summary>
    public OauthTokenInfo Show(string token) =>
        new() { tokenType = "Bearer", tokenValue = token, expires = settings.TokenDays * (int)Clock.Day };

    /// <summary>A guest's last token stays beyond its end, since it proves whose coins a sign-up takes along.</summary>
    private void DropOldTokens(Player player) => database.Run($"""
        delete from tokens where expiresAt <= {clock.Now}
        and (uid = {player.Uid} or uid in (select uid from accounts where kind != {LoginType.LOGIN_TYPE_TOURISTS}))
        """);

    private Player? Read(Profile? profile) =>
        profile is null ? null : new Player(services, profile with { Avatar = services.Url(profile.Avatar) });

    private static byte[] Hash(string token) => SHA256.HashData(Encoding.UTF8.GetBytes(token));
}
