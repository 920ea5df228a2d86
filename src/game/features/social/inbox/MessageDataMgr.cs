namespace Qel.Brenlo;

/// <summary>The messages to the player, some of which carry a prize.</summary>
public static class MessageDataMgr
{
    static MessageDataMgr() => PlayerEnd.Resets(typeof(MessageDataMgr));

    /// <summary>Whether the list has been asked for since the inbox opened.</summary>
    public static bool mIsInitailedMessage { get; private set; }

    /// <summary>The messages fetched so far, page after page.</summary>
    public static List<MessageDetailModel> mAllMessage { get; } = [];

    public static bool mIsConTainNewMessage => NoticeDataMgr.mBadgeModel is { messageNum: > 0 };

    public static bool mIsContainUnReadLetter =>
        mIsInitailedMessage && (mIsConTainNewMessage || mAllMessage.Exists(static message => message.status == UserMsgStatus.Unread));

    /// <summary>Whether a prize still waits in one of the fetched messages.</summary>
    public static bool mIsContainUnReceiveLetter =>
        mIsInitailedMessage && mAllMessage.Exists(IsPrizeWaiting);

    public static MessageDetailModel? GetNoticeDetailById(long id) => mAllMessage.Find(message => message.id == id);

    public static void ClearData()
    {
        mIsInitailedMessage = false;
        mAllMessage.Clear();
    }

    /// <summary>Page 0 begins the list anew, even when it failed.</summary>
    public static void SaveMessageList(ResponseModelOfListOfMessageDetailModel? response, int page, HttpErrorResponse? error)
    {
        mIsInitailedMessage = true;
        if (page == 0)
            mAllMessage.Clear();
        if (response is not null && error is null)
            mAllMessage.AddRange(response.data);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetMessageList, response, error);
    }

    /// <summary>Puts what the inbox lists in place of the pages as they came.</summary>
    public static void KeepMessages(IEnumerable<MessageDetailModel> messages)
    {
        mAllMessage.Clear();
        mAllMessage.AddRange(messages);
    }

    /// <summary>A message that was fetched has been read.</summary>
    public static void UpdateMessageDetail(ResponseModelOfMessageDetailModel? response, HttpErrorResponse? error)
    {
        if (response?.data is { } detail && GetNoticeDetailById(detail.id) is { status: UserMsgStatus.Unread } message)
            message.status = UserMsgStatus.Readed;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetMessageDetail, error, response);
    }

    /// <summary>
    /// Shows the prize of a message, and takes the new balances. The message stays where it is, so that the list keeps its place.
    /// </summary>
    public static void UpdateMessageReceiveState(long id, ResponseModelOfExtraMemberInfo? response, HttpErrorResponse? error)
    {
        var balances = error is null ? response?.data?.memberInfo : null;
        if (balances is not null)
        {
            if (GetNoticeDetailById(id) is { } message)
            {
                message.status = UserMsgStatus.Received;
                message.receiveTime = DateTime_Ex.UtcNowToTimestamp_Second();
            }
            APPFunctionJumpManager.S_Instance.EntryMultiplePrize(balances.items, null, true, AdvertHomeLocation.None, false);
            OauthDataMgr.UpdateAccount(balances, false, true);
        }
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetMessageReward, balances, error);
    }

    public static void UpdataMessageReadAll(HttpErrorResponse? error)
    {
        if (error is null)
            foreach (var message in mAllMessage.Where(static message => message.status == UserMsgStatus.Unread))
                message.status = UserMsgStatus.Readed;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetMessageReadAll, error);
    }

    public static void UpdataMessageDeleteAll(HttpErrorResponse? error)
    {
        if (error is null)
            mAllMessage.Clear();
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetMessageDeleteAll, error);
    }

    private static bool IsPrizeWaiting(MessageDetailModel message) =>
        message is { prizeItemNum: >= 1, prizeItemId: >= 1, status: not UserMsgStatus.Received };
}
