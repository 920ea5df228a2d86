using System.Text.Json;

namespace Server;

/// <summary>What features write into a player's inbox. A message keeps the keys of its texts, and follows a change of language.</summary>
internal sealed class Messages(Services services)
{
    public static readonly string[] Tables =
    [
        """
        create table messages (id integer primary key autoincrement, uid integer not null,
            title text not null, text text not null, fillings text not null, prizeKind integer not null, prizeNumber integer not null,
            status integer not null default 0, createdAt integer not null, receivedAt integer not null default 0);
        create index messagesOfPlayer on messages (uid);
        """,
        """
        alter table messages add column click integer not null default 0;
        alter table messages add column clickValue text not null default ''
        """,
    ];

    /// <summary>
    /// Sends a message, whose prize waits in it until it is taken.
    /// The values fill the places of title and text. Each of their words may be a key.
    /// </summary>
    /// <returns>The number of the message, by which <see cref="TakeBack(long)"/> knows it.</returns>
    public long Send(Player player, string title, string text, Amount? prize = null, params string[] values)
    {
        var (kind, number) = prize ?? new Amount(default, 0);
        return services.Database.One<long>($"""
            insert into messages (uid, title, text, fillings, prizeKind, prizeNumber, createdAt)
            values ({player.Uid}, {title}, {text}, {JsonSerializer.Serialize(values)}, {kind}, {number}, {services.Clock.Now})
            returning id
            """);
    }

    /// <summary>Sends a message whose button leads somewhere in the app, as a click of this type and value does.</summary>
    public void Send(Player player, string title, string text, ClickType click, string clickValue, params string[] values) =>
        services.Database.Do(() =>
        {
            Send(player, title, text, prize: null, values);
            services.Database.Run($"update messages set click = {click}, clickValue = {clickValue} where id = last_insert_rowid()");
        });

    /// <summary>Tells that coins which were staked on something are back. What it was is a name, or the key of one.</summary>
    public void StakeBack(Player player, string what, long coins) =>
        Send(player, "@Server_StakeBack", "@Server_StakeBackText", prize: null, what, $"{coins:N0}");

    /// <summary>Takes a message back that he hasn't read, because he is told otherwise.</summary>
    public void TakeBack(Player player, string text) =>
        services.Database.Run($"delete from messages where uid = {player.Uid} and text = {text} and status = {UserMsgStatus.Unread}");

    /// <summary>The same for a single message.</summary>
    public void TakeBack(long number) =>
        services.Database.Run($"delete from messages where id = {number} and status = {UserMsgStatus.Unread}");

    /// <summary>The title or text of a stored message, as it is read in a language.</summary>
    public string Say(Language language, string key, string fillings)
    {
        var values = JsonSerializer.Deserialize<string[]>(fillings)!;
        return services.Texts.Say(language, key, [.. values.Select(SayWords)]);

        string SayWords(string value) => string.Join(' ', value.Split(' ').Select(word => services.Texts.Say(language, word)));
    }
}
