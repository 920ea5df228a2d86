using System.Runtime.CompilerServices;
using System.Text.Json.Nodes;

namespace Qel.Brenlo;

/// <summary>
/// The line to the room of the draws, open while one of their pages is current.
/// What it hears goes into <see cref="TreasureDataMgr"/>.
/// </summary>
public sealed class TreasureSocketClient : PageSocketClient
{
    /// <summary>So many buyers come at a time.</summary>
    public const int mMaxParticipatePlayer = 20;

    private const int Success = SocketCommandID.SOCKET_CODE_SUCCESS;

    private static readonly HashSet<string> mAllTreasureSocketEffectPage =
    [
        NameDefine.UIOnePushchaseHowToPlayPageName, NameDefine.UIOnePushchaseBetHistoryPageName, NameDefine.UIOnePushchasePageName,
        NameDefine.UIOnePushchaseProductDetailPageName, NameDefine.UIOnePushchaseProductListPageName, NameDefine.UICustomerRewardAdPageName,
    ];

    private static TreasureSocketClient? s_Instance;
    private static volatile int LastRequestCmdID;
    private static bool LastRequestAddPubid;
    private static bool mIsTreasureSocketListenPageChange;

    private TreasureSocketClient(SocketHost host) : base(host, "Treasure") { }

    public static TreasureSocketClient Instance => s_Instance ??= new(ConfigDataMgr.treasureHost);

    protected override (int Command, SocketHandle Handle)[] Pushes { get; } =
    [
        ((int)TreasureCommandID.TreasureUserRefresh, OnSuccess<AccountMemberInfo>(NotifyAccountReflush)),
        ((int)TreasureCommandID.TreasureIssueOpen, OnSuccess<TreasureDetailResponse>(NotifyIssuseOpen)),
        ((int)TreasureCommandID.TreasureIssueStatus, OnSuccess<TreasureStateChangeResponse>(NotifyIssusStateChange)),
        ((int)TreasureCommandID.TreasureBuyBroadcast, NotifyUserBuyData),
        ((int)TreasureCommandID.TreasureIssueBookInfo, OnSuccess<TreasureUserBookNotify>(NotifyBookInfor)),
        ((int)TreasureCommandID.TreasureProductListItemChange, OnSuccess<TreasureProductListItemResponse>(NotifyProductInforChange)),
        ((int)TreasureCommandID.TreasureProductList, OnSuccess<TreasureProductListResponse>(NotifyProductListChange)),
        ((int)TreasureCommandID.TreasureBarrageResponse, OnSuccess<TreasureBarrageResponse>(NotifyBarrageResponse)),
        ((int)TreasureCommandID.TreasureBarrageChange, OnSuccess<TreasureBarrageItemModel>(NotifyBarrageResponse_Update)),
    ];

    /// <summary>A known list stays useful without the room, but a draw is out of date.</summary>
    protected override bool IsPageWaiting => UIPageManager.CurUIBaseChangePage switch
    {
        UIOnePushchaseProductListPage => State.TreasureProductListResponse is null,
        UIOnePushchasePage => State.mCurTreasureData is null || !Connected,
        _ => false,
    };

    /// <summary>While a number is being revealed, the room would give it away.</summary>
    protected override bool CanEnterAnew => !State.mIsCacheingData;

    private static TreasureDataMgr State => TreasureDataMgr.S_Instance;

    private static bool IsListPage => UIPageManager.IsCurPageMatch(NameDefine.UIOnePushchaseProductListPageName);

    /// <summary>From now on the line is open while one of its pages shows.</summary>
    public static void StartTreasureSocket()
    {
        if (mIsTreasureSocketListenPageChange)
            return;
        mIsTreasureSocketListenPageChange = true;
        EventTrigger.RegisterMessageHandler<string, string>((int)UIEventUsage.NotifyAfterChangePage, OnNotifyBasePageChange);
    }

    /// <summary>Forgets the client and what it has heard, as the end of the app does.</summary>
    internal static void Forget()
    {
        s_Instance = null;
        mIsTreasureSocketListenPageChange = false;
        State.DisposeInstance();
    }

    /// <summary>Whether the current page is about one issue.</summary>
    public static bool CheckIsOnepushChasePage() =>
        UIPageManager.CurUIBaseChangePage is { } page && mAllTreasureSocketEffectPage.Contains(page.PageName) && !IsListPage;

    public override void RequestEntrySocket(bool isShowMask)
    {
        if (CheckIsOnepushChasePage())
            RequestEntryTreasureMainPage(LastRequestAddPubid, isShowMask);
        else if (IsListPage)
            RequestGetProductList(isShowMask);
    }

    /// <summary>Enters the issue that the state names; without one, the running issue of its product.</summary>
    public void RequestEntryTreasureMainPage(bool isAddPubid, bool isShowMask)
    {
        LastRequestAddPubid = isAddPubid;
        var fields = new JsonObject { ["historyLimit"] = mMaxParticipatePlayer };
        if (State.mCurIssuseId > 0)
            fields["issueId"] = State.mCurIssuseId;
        if (isAddPubid)
            fields["pubId"] = State.mCurpubId;

        Ask(TreasureCommandID.TreasureIssueInfo, fields, isShowMask, (data, message, code) =>
        {
            if (RetryOrTell(message, code, CheckIsOnepushChasePage, () => RequestEntryTreasureMainPage(LastRequestAddPubid, false)))
                return;
            var issue = Read<TreasureDetailResponse>(data, code);
            // The answer to an earlier question: the page has gone on to another issue meanwhile.
            if (issue is not null && State.mCurIssuseId > 0 && issue.issueId != State.mCurIssuseId && CheckIsOnepushChasePage())
            {
                RequestEntryTreasureMainPage(LastRequestAddPubid, isShowMask);
                return;
            }
            // Codes below 0 are the line's own, and a line that comes back enters again.
            if (code is >= 0 and not Success)
                State.KeepShownIssuse();
            State.SaveTreasureIssuseDetail(issue);
        });
    }

    /// <summary>Buys units of the issue on the screen. The money is the whole price, before vouchers are taken off.</summary>
    public void RequestTreassureBetAmount(int buyNum, double buyMoney, float timeout,
        bool isUseVouche, int voucherId, int voucherQuantity, double voucherMoney, int freeCount, double freeMoney)
    {
        // Another issue has been asked for and has not come: the player would buy what he does not see.
        if (State.mCurTreasureData?.issueId != State.mCurIssuseId)
        {
            Tell("@SystemBusy");
            return;
        }
        var fields = new JsonObject
        {
            ["issueId"] = State.mCurIssuseId,
            ["buyNum"] = buyNum,
            ["buyMoney"] = Math.Round(isUseVouche ? buyMoney - voucherMoney : buyMoney, 2),
            ["freeCount"] = freeCount,
            ["freeMoney"] = Math.Round(freeMoney, 2),
        };
        if (isUseVouche)
        {
            fields["voucherId"] = voucherId;
            fields["voucherQuantity"] = voucherQuantity;
            fields["voucherMoney"] = Math.Round(voucherMoney, 2);
        }

        Order(TreasureCommandID.TreasureIssueBuy, fields, (data, message, code) =>
        {
            if (code == Success)
                State.UpdateSelfBuy(Read<TreasureBuyResponse>(data, code), isUseVouche, freeCount);
            else if (CheckIfNeedReRequest(code))
                EventTrigger.TriggerMessage((int)UIEventUsage.ResponseOnePushSelfBuyTimeOut);
            else if (code == Orders.NotSent)
                Tell(message);
            else
                EventTrigger.TriggerMessage((int)UIEventUsage.ResponseOnePushSelfBuy, false, message ?? "", 0L);
        }, timeout);
    }

    /// <summary>Asks for the buyers that come after those who are known.</summary>
    public void RequestTreasureParticipatePlayer(int issueId, int limit)
    {
        var fields = new JsonObject { ["issueId"] = issueId, ["lastId"] = State.LastParticipatePlayerId, ["limit"] = limit };
        Ask(TreasureCommandID.TreasureIssueOrders, fields, false, static (data, _, code) =>
            State.UpdateOtherUerbuyInfor(Read<TreasureOtherUserBuyResponse>(data, code)));
    }

    /// <summary>Asks for the balances, which come as they do when the room sends them by itself.</summary>
    public void RequestReflushAccounr() => SendRequest(new() { Cmd = (int)TreasureCommandID.TreasureUserRefresh }, null, ReplySeconds);

    /// <summary>Sets a reminder (0) of every issue, of this one or of the next; or cancels it (1).</summary>
    public void RequestTreasureBook(int cancel, int issueId, bool isEveryIssuse, bool isCurIssuse)
    {
        const int nextIssue = -1;
        var isSetting = cancel == 0;
        var fields = new JsonObject { ["cancel"] = cancel, ["pubId"] = State.mCurTreasureData?.pubId ?? 0 };
        if (isSetting && !isEveryIssuse)
            fields["issueId"] = isCurIssuse ? issueId : nextIssue;
        if (isSetting && isEveryIssuse)
            AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.OnePush_RemindEveryIssuse);
        else if (isSetting && !isCurIssuse)
            AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.OnePush_RemindNextIssuse);

        Ask(TreasureCommandID.TreasureIssueBook, fields, true, (data, _, code) =>
        {
            var isSet = isSetting || code != Success;
            State.UpdateIssuseBookInfor(Read<TreasureBookResponse>(data, code), issueId, isSet, isCurIssuse, isEveryIssuse);
        });
    }

    /// <summary>Asks for the products on offer.</summary>
    public void RequestGetProductList(bool isShowMask) =>
        Ask(TreasureCommandID.TreasureProductList, null, isShowMask, (data, message, code) =>
        {
            if (!RetryOrTell(message, code, static () => IsListPage, () => RequestGetProductList(false)))
                State.SaveTreasureProductList(Read<TreasureProductListResponse>(data, code));
        });

    /// <summary>Gets a free order, for a video that was watched or for coins.</summary>
    public void RequestBuyFreeOrder(GetFreeType type, int count, int pubId, int issueId)
    {
        var fields = new JsonObject { ["type"] = (int)type, ["count"] = count, ["pubId"] = pubId, ["issueId"] = issueId };
        Order(TreasureCommandID.TreasureBuyFreeNumber, fields, (data, message, code) =>
        {
            if (Read<TreasureBuyFreeResponse>(data, code) is not { } gift)
            {
                Tell(string.IsNullOrEmpty(message) ? "@SystemBusy" : message);
                return;
            }
            if (gift.Type == GetFreeType.CoinBuyFree)
                State.mUserFreeData.coinGetCount++;
            else
                State.mUserFreeData.advertGetCount++;
            State.mUserFreeData.freeCount++;
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseBuyFree, true);
        });
    }

    /// <summary>Ends the pause between two purchases, for a video that was watched.</summary>
    public void RequestTreassureRelieveFrozen() =>
        Order(TreasureCommandID.TreasureRelieveFrozen, new() { ["issueId"] = State.mCurIssuseId }, static (_, message, code) =>
        {
            if (code == Success)
                EventTrigger.TriggerMessage((int)UIEventUsage.ResponseOnePushRelieveFrozen);
            else
                Tell(message);
        });

    /// <summary>A refusal that names no command is meant for the one sent last.</summary>
    public override void ProcessOneMsg(string data)
    {
        var reply = ProcessSocketReceiveData(data);
        HandOut(reply is { RetCode: not Success, Cmd: 0 } ? reply with { Cmd = LastRequestCmdID } : reply);
    }

    protected override void OnResponseConnectSuccess(JsonNode? data, string? message, int code) => RequestEntrySocket(false);

    protected override void OnResponseReconnect(JsonNode? data, string? message, int code) => RequestEntrySocket(true);

    private static void OnNotifyBasePageChange(int messageId, string previousName, string curPageName)
    {
        if (mAllTreasureSocketEffectPage.Contains(curPageName))
            Instance.StartSocketPlay();
        else if (Instance.mIsListeningSocket)
        {
            State.ClearData();
            Instance.RequestLeaveTreasure();
            Instance.HangUp();
        }
    }

    private void RequestLeaveTreasure() =>
        SendRequest(new() { Cmd = LastRequestCmdID = SocketCommandID.SOCKET_COMMAND_LEAVE }, null, ReplySeconds);

    private void Ask(TreasureCommandID command, JsonObject? fields, bool isShowMask, SocketHandle handle,
        float timeout = ReplySeconds, [CallerMemberName] string request = "")
    {
        LastRequestCmdID = (int)command;
        Ask((int)command, fields, isShowMask ? request : null, handle, timeout);
    }

    private void Order(TreasureCommandID command, JsonObject fields, SocketHandle handle, float timeout = ReplySeconds,
        [CallerMemberName] string request = "")
    {
        LastRequestCmdID = (int)command;
        Order((int)command, fields, request, handle, timeout);
    }

    /// <summary>True if no answer came in time: then it is asked again in a second, if still wanted. Any other failure is told.</summary>
    private static bool RetryOrTell(string? message, int code, Func<bool> isWanted, Action again)
    {
        if (code == SocketCommandID.RequestTimeOut)
            Retry(isWanted, again);
        else if (code != Success)
            Tell(message);
        return code == SocketCommandID.RequestTimeOut;
    }

    private static void NotifyAccountReflush(AccountMemberInfo? balances) => OauthDataMgr.UpdateAccount(balances, false, false);

    private static void NotifyIssuseOpen(TreasureDetailResponse? issue) => State.ChangeTreasureIssuse(issue);

    private static void NotifyIssusStateChange(TreasureStateChangeResponse? change) => State.UpdateCurIssuseState(change);

    private static void NotifyBookInfor(TreasureUserBookNotify? reminders) => State.UpdateUserBookNumber(reminders);

    private static void NotifyProductInforChange(TreasureProductListItemResponse? product) => State.UpdateProductInfor(product);

    private static void NotifyProductListChange(TreasureProductListResponse? list) => State.SaveTreasureProductList(list);

    /// <summary>A purchase of another player counts whatever its code says.</summary>
    private static void NotifyUserBuyData(JsonNode? data, string? message, int code) =>
        State.UpdateBuyUserInfor(Read<TreasureUserBuyResponse>(data, Success));

    private static void NotifyBarrageResponse(TreasureBarrageResponse? lines)
    {
        State.SaveTreasureBarrageResponse(lines);
        EventTrigger.TriggerMessage((int)UIEventUsage.NotifyGetTreasureBarrage_Full);
    }

    private static void NotifyBarrageResponse_Update(TreasureBarrageItemModel? line)
    {
        State.UpdateTreasureBarrageResponse(line);
        EventTrigger.TriggerMessage((int)UIEventUsage.NotifyGetTreasureBarrage_Change);
    }

    private static SocketHandle OnSuccess<T>(Action<T?> take) where T : class => (data, _, code) =>
    {
        if (code == Success)
            take(Read<T>(data, code));
    };
}
