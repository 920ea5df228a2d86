/*
 * Serves a player's messages out of the messages table, from the list and the unread badge to
 * reading, collecting prizes and deleting. A message starts as Unread, becomes Readed when it is
 * opened and Received when its prize is collected. Read and Collect find their message through
 * Own, which also checks whose it is, and Show turns a row into what the app gets. DeleteAll
 * depends on these states, since a prize that still waits is spared unless the player agreed to
 * lose it.
 */
using Qel.Protocol.Http;

namespace Server.Social;

/// <summary>
/// The messages that features have sent a player. Lists hold no texts, so that the app must fetch one to show it, which marks it read.
/// </summary>
internal sealed class InboxFeature(Services services) : Feature
{
    private readonly Database database = services.Database;

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetMessageListUrl, List);
        api.Get(RequestPaths.GetMessageDeailUrl, Read);
        api.Get(RequestPaths.GetMessageReceiveAwardUrl, Collect);
        api.Get(RequestPaths.GetMessageReadAllUrl, ReadAll);
        api.Get(RequestPaths.GetMessageDeleteAllUrl, DeleteAll);
        api.Fill<BadgeModel>((player, badge) => badge.messageNum = Unread(player));
        services.Accounts.Deleting += player => database.Run($"delete from messages where uid = {player.Uid}");
        api.Control("messages", "NUMBER [COINS]: sends the newest player so many messages, perhaps with a prize in each",
            words => database.Do(() => SendSamples(words)));
    }

    private int Unread(Player player) =>
        database.One<int>($"select count(*) from messages where uid = {player.Uid} and status = {UserMsgStatus.Unread}");

    /// <summary>
    /// "3 500" sends three messages with 500 coins each, "3" sends three without a prize, and no
    /// words at all send one.
    /// </summary>
    private void SendSamples(string[] words)
    {
        Amount? prize = words is [_, var coins] ? Amount.Coins(long.Parse(coins)) : null;
        for (var sent = 0; sent < int.Parse(words.FirstOrDefault("1")); sent++)
            services.Messages.Send(services.Accounts.Newest, "@Inbox_Thanks", "@Inbox_ThanksText", prize);
    }

    private List<MessageDetailModel> List(Request request)
    {
        var (limit, offset) = request.Page;
        var messages = database.All<Message>(
            $"select * from messages where uid = {request.Player.Uid} order by id desc limit {limit} offset {offset}");
        return messages.ConvertAll(message => Show(message with { Text = "" }, request.Language));
    }

    private MessageDetailModel Read(Request request)
    {
        var id = Own(request).Id;
        // The condition on the old status matters: opening a message whose prize has been
        // collected must not take it back from Received to Readed, or DeleteAll would count the
        // prize as still waiting.
        database.Run($"update messages set status = {UserMsgStatus.Readed} where id = {id} and status = {UserMsgStatus.Unread}");
        // The row is fetched again, so that the answer shows the status just written.
        return Show(Own(request), request.Language);
    }

    private void ReadAll(Request request) => database.Run(
        $"update messages set status = {UserMsgStatus.Readed} where uid = {request.Player.Uid} and status = {UserMsgStatus.Unread}");

    private ExtraMemberInfo Collect(Request request)
    {
        var player = request.Player;
        var message = Own(request);
        if (message.PrizeNumber == 0)
            throw Refusal.Malformed("id");
        // The status is not looked at here. What ties a payment to its message is the key with the
        // message's id, so the key must stay as it is for messages that were already paid.
        var prize = player.Once($"message/{message.Id}", () =>
        {
            database.Run(
                $"update messages set status = {UserMsgStatus.Received}, receivedAt = {services.Clock.Now} where id = {message.Id}");
            return player.Receive(new(message.PrizeKind, message.PrizeNumber), "@Inbox_Prize");
        });
        return new() { memberInfo = player.Balances(prize) };
    }

    /// <summary>
    /// A prize that waits goes only with the player's consent, which holds for the messages that he had before him:
    /// others may lie further down, or have come since.
    /// </summary>
    private void DeleteAll(Request request)
    {
        // Without both bounds the range runs from the largest number down to 0, and "between" then
        // matches no id, so waiting prizes stay. With 10 and 20, messages 10 to 20 go, prizes and
        // all.
        var from = request.Long("prizesFrom", long.MaxValue);
        var to = request.Long("prizesTo", 0);
        database.Run($"""
            delete from messages
            where uid = {request.Player.Uid} and (prizeNumber = 0 or status = {UserMsgStatus.Received} or id between {from} and {to})
            """);
    }

    /// <summary>
    /// The player is part of the query, so the id of another player's message gets the same refusal
    /// as one that was deleted.
    /// </summary>
    private Message Own(Request request) =>
        database.One<Message>($"select * from messages where id = {request.Long("id")} and uid = {request.Player.Uid}")
        ?? throw new Refusal("@Inbox_Gone");

    /// <summary>
    /// Rows hold text keys and fillings, which become words only here, in the language of the one
    /// who asks.
    /// </summary>
    private MessageDetailModel Show(Message message, Language language) => new()
    {
        id = message.Id,
        title = services.Messages.Say(language, message.Title, message.Fillings),
        content = services.Messages.Say(language, message.Text, message.Fillings),
        status = message.Status,
        img = message.PrizeNumber > 0 ? services.Items.Picture(message.PrizeKind) : "",
        prizeItemId = (int)message.PrizeKind,
        prizeItemNum = (int)message.PrizeNumber,
        hasPrize = message.PrizeNumber > 0 ? 1 : 0,
        receiveTime = message.ReceivedAt,
        createdAt = message.CreatedAt,
        clickType = message.Click,
        clickValue = message.ClickValue,
    };

    private sealed record Message(
        long Id, string Title, string Text, string Fillings, BusiType PrizeKind, long PrizeNumber,
        UserMsgStatus Status, long CreatedAt, long ReceivedAt, ClickType Click, string ClickValue);
}
