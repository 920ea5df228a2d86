namespace Qel.Brenlo;

/// <summary>Requests of the player's messages.</summary>
public static class MessageMuduleManager
{
    /// <summary>Entries on a page of the inbox.</summary>
    public const int PageSize = 20;

    /// <summary>Asks for a page of messages; the first is page 0.</summary>
    public static void RequestGetMessageList(int limit, int page) =>
        ServerRequests.Get<ResponseModelOfListOfMessageDetailModel>(RequestPaths.GetMessageListUrl,
            (response, error) => MessageDataMgr.SaveMessageList(response, page, error), ("limit", $"{limit}"), ("page", $"{page}"));

    /// <summary>Asks for the text of a message, which then counts as read.</summary>
    public static void RequestGetMessageDetail(long id) =>
        ServerRequests.Get<ResponseModelOfMessageDetailModel>(
            RequestPaths.GetMessageDeailUrl, MessageDataMgr.UpdateMessageDetail, ("id", $"{id}"));

    /// <summary>Collects the prize of a message.</summary>
    public static void RequestMessageReceiveAward(long id) =>
        ServerRequests.Get<ResponseModelOfExtraMemberInfo>(RequestPaths.GetMessageReceiveAwardUrl,
            (response, error) => MessageDataMgr.UpdateMessageReceiveState(id, response, error), ("id", $"{id}"));

    public static void RequestMessageReadAll() => ChangeAll(RequestPaths.GetMessageReadAllUrl, MessageDataMgr.UpdataMessageReadAll);

    /// <summary>Deletes all messages but those whose prizes still wait.</summary>
    public static void RequestMessageDeleteAll() =>
        ChangeAll(RequestPaths.GetMessageDeleteAllUrl, MessageDataMgr.UpdataMessageDeleteAll);

    /// <summary>
    /// Deletes all messages. Prizes that still wait go too, but only in the messages from one to another, about which the player was asked.
    /// </summary>
    public static void RequestMessageDeleteAll(long prizesFrom, long prizesTo) =>
        ChangeAll(RequestPaths.GetMessageDeleteAllUrl, MessageDataMgr.UpdataMessageDeleteAll,
            ("prizesFrom", $"{prizesFrom}"), ("prizesTo", $"{prizesTo}"));

    private static void ChangeAll(RequestPath path, Action<HttpErrorResponse?> save, params (string, string)[] fields) =>
        ServerRequests.Get<ResponseEmpty>(path, (_, error) =>
        {
            save(error);
            if (error is null)
                NoticeMuduleManager.RequestGetCommonVersion();
        }, fields);
}
