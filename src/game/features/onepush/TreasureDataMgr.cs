using System.Text.Json.Nodes;

namespace Qel.Brenlo;

/// <summary>
/// The state of the draws. This half keeps the issue on the screen; a drawn one is held back until its winning number has been revealed.
/// </summary>
public sealed partial class TreasureDataMgr : Single<TreasureDataMgr>
{
    static TreasureDataMgr() =>
        PlayerEnd.Runs(static () => PlayerPrefsManager.DeleteKey(PlayerPrefsKeyDefine.OnePushchaseEntranceIsOpenKey));

    public TreasureDataMgr() => PlayerEnd.Resets(this);

    /// <summary>The issue on the screen.</summary>
    public TreasureDetailResponse? mCurTreasureData { get; private set; }

    /// <summary>What follows it when the reveal is over.</summary>
    public TreasureDetailResponse? NewCacheIssuseData { get; private set; }

    /// <summary>The player's free orders: those he holds, and those he can still get today.</summary>
    public AccountMemberInfo mUserFreeData { get; private set; } = new();

    /// <summary>Whether a record is held back.</summary>
    public bool mIsCacheingData => NewCacheIssuseData is not null;

    /// <summary>The issue that is shown or asked for; 0 for none.</summary>
    public int mCurIssuseId { get; private set; }

    /// <summary>Its product.</summary>
    public int mCurpubId { get; private set; }

    /// <summary>The next page of buyers begins after this one.</summary>
    public int LastParticipatePlayerId { get; private set; }

    /// <summary>A page of buyers is on its way.</summary>
    public bool mIsRequestingPlayerData { get; set; }

    /// <summary>All buyers of the issue are here.</summary>
    public bool mIsFinisheShowPlayerData { get; set; }

    /// <summary>How many numbers the player holds in the issue.</summary>
    public int TotalMyBuyCount => mCurTreasureData?.myBuy?.Sum(static purchase => purchase.buyNoes?.Count ?? 0) ?? 0;

    /// <summary>How many rows the list of buyers has.</summary>
    public int TotalParticipatePlayerCount => mCurTreasureData?.buyers?.Count ?? 0;

    /// <summary>The value of a click that opens an issue.</summary>
    public static string GetJsonData(int issuseid, int pubId) =>
        new JsonObject { ["issueId"] = issuseid, ["pubId"] = pubId }.ToJsonString();

    /// <summary>Says which issue is entered next.</summary>
    public void UpdateIssuseAndPubid(int issuseid, int pubId)
    {
        mCurIssuseId = issuseid;
        mCurpubId = pubId;
    }

    /// <summary>The page is opened for this issue. What it has shown of another one would pass for it until the room answers.</summary>
    public void DropIssuseBut(int issuseid)
    {
        if (mCurTreasureData?.issueId == issuseid)
            return;
        mCurTreasureData = null;
        EndHold();
    }

    /// <summary>The room has refused another issue, so the one on the screen counts again.</summary>
    public void KeepShownIssuse()
    {
        if (mCurTreasureData is { } shown)
            UpdateIssuseAndPubid(shown.issueId, shown.pubId);
        mIsRequestingPlayerData = false;
    }

    /// <summary>Forgets the issue when the player leaves the draws.</summary>
    public void ClearData()
    {
        mCurTreasureData = null;
        NewCacheIssuseData = null;
        mIsRequestingPlayerData = false;
        mIsFinisheShowPlayerData = false;
        CacheSeldWinBarrageData.Clear();
        UpdateIssuseAndPubid(0, 0);
    }

    /// <summary>Takes the answer to entering an issue. Without one, what is on the screen stays.</summary>
    public void SaveTreasureIssuseDetail(TreasureDetailResponse? data)
    {
        if (data is not null)
        {
            if (data.myVouchers is not null)
                OauthDataMgr.UpdateUserVouchersAmount(data.myVouchers);
            if (mCurIssuseId == 0)
                UpdateIssuseAndPubid(data.issueId, data.pubId);
            // A reveal that was cut off would otherwise hold everything back for ever.
            EndHold();
            MakeCurrent(data);
            UpdateTreasureFreeOrderData(
                data.AdvertFreeCount, data.AdvertGetCount, data.CoinFreeCount, data.CoinGetCount, data.FreeCount, data.FreeUseCoin);
        }
        if (data is not null || mCurTreasureData is null)
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetOnePushIssuse, data is not null);
    }

    /// <summary>The room sends a new or a drawn issue. One with the result of the issue on the screen waits for the reveal.</summary>
    public void ChangeTreasureIssuse(TreasureDetailResponse? newIssuseData)
    {
        if (newIssuseData is not { } data)
            return;
        var isSame = data.issueId == mCurIssuseId;
        var isDrawn = data.status == LotyIssueStatus.Reward;
        if (isSame && mCurTreasureData?.myBuy is { } known && known.Count > (data.myBuy?.Count ?? 0))
            data.myBuy = [.. known];

        var openNo = isDrawn ? data.openNo : data.lastIssue?.openNo;
        if (!string.IsNullOrEmpty(openNo) && (isDrawn || !isSame && data.lastIssue?.issueId == mCurIssuseId))
        {
            NewCacheIssuseData = data;
            EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyNeedShowIssuseAnimation, openNo);
            return;
        }
        EndHold();
        MakeCurrent(data);
        UpdateIssuseAndPubid(data.issueId, data.pubId);
        EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyOnepushIssuseChange);
    }

    /// <summary>The reveal is over: what was held back comes to the screen.</summary>
    public void GetCacheIssuseData()
    {
        var held = NewCacheIssuseData;
        EndHold();
        if (held is null)
            return;
        MakeCurrent(held);
        UpdateIssuseAndPubid(held.issueId, held.pubId);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetOnePushIssuse, true);
    }

    /// <summary>An issue has gone on sale, has sold out or is over. What follows the one on the screen is asked for with it.</summary>
    public void UpdateCurIssuseState(TreasureStateChangeResponse? change)
    {
        if (change is null)
            return;
        if (NewCacheIssuseData is { } held)
        {
            if (held.issueId == change.issueId)
            {
                held.status = change.status;
                held.openTime = change.opentime;
            }
        }
        else if (Shown(change.issueId) is { } shown)
        {
            shown.status = change.status;
            shown.openTime = change.opentime;
            EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyOnepushIssuseStateChange);
            // A reminder of this issue alone ends with the beginning of its sale.
            if (change.status == LotyIssueStatus.Normal && shown.booked > 0)
                TreasureSocketClient.Instance.RequestEntrySocket(false);
        }
        else if (Shown(mCurIssuseId)?.currentIssueId == change.issueId)
            TreasureSocketClient.Instance.RequestEntrySocket(false);
    }

    /// <summary>Takes the answer to a purchase.</summary>
    public void UpdateSelfBuy(TreasureBuyResponse? buy, bool isUseVouche, int freeCount)
    {
        if (buy is not null && isUseVouche)
            OauthDataMgr.UpdateUserVouchersAmount(buy.vouchers ?? []);
        if (mCurTreasureData is null)
            return;
        if (buy is not null)
            OauthDataMgr.UpdateMoneyAmount(buy.money);
        if (buy?.buyNoes is not { buyNoes: [_, ..] numbers } purchase)
        {
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseOnePushSelfBuy, false, Say("@SystemBusy"), 0L);
            return;
        }
        if (Shown(buy.issueId) is not { } shown)
            return;

        shown.leftUnit = buy.leftUnit;
        shown.buyNum += numbers.Count;
        (shown.myBuy ??= []).Add(new() { buyTime = purchase.buyTime, buyNoes = [.. numbers] });
        mUserFreeData.freeCount -= Math.Max(freeCount, 0);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseOnePushSelfBuy, true, "", buy.frozenTime);
    }

    /// <summary>Takes the answer to setting or cancelling a reminder.</summary>
    public void UpdateIssuseBookInfor(TreasureBookResponse? book, int issuseid, bool isOpenRemaind, bool isCurIssuse, bool isEvery)
    {
        if (NewCacheIssuseData is { } held)
        {
            if (book?.issueId == held.issueId)
            {
                held.bookNum = book.bookNum;
                UpdateRemindState(held, isOpenRemaind, isCurIssuse, isEvery);
            }
            return;
        }
        if (book is not null)
        {
            Shown(book.issueId)?.bookNum = book.bookNum;
            UpdateRemindState(mCurTreasureData, isOpenRemaind, isCurIssuse, isEvery);
            Tell(isOpenRemaind ? "@Task_Notify_OpenSuccessTip" : "@OnePushcha_CancelRemainTip");
        }
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseOnePushRemain, book is not null, isOpenRemaind, issuseid);
    }

    /// <summary>Takes a further page of buyers.</summary>
    public void UpdateOtherUerbuyInfor(TreasureOtherUserBuyResponse? page)
    {
        if (page is null || Shown(page.issueId) is not { } shown)
        {
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseOnePushUserParticipate, false, 0);
            return;
        }
        if (page.buyers is [.., var last])
        {
            LastParticipatePlayerId = last.id;
            (shown.buyers ??= []).AddRange(page.buyers);
        }
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseOnePushUserParticipate, true, page.buyers?.Count ?? 0);
    }

    /// <summary>Somebody has bought.</summary>
    public void UpdateBuyUserInfor(TreasureUserBuyResponse? broadcast)
    {
        if (broadcast is null || Shown(broadcast.issueId) is not { } shown)
            return;
        (shown.buyers ??= []).InsertRange(0, (broadcast.buyers ?? []).OrderByDescending(static buyer => buyer.buyTime));
        shown.leftUnit = broadcast.leftUnit;
        EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyOnePushUserBuy);
    }

    /// <summary>Somebody has set or cancelled a reminder.</summary>
    public void UpdateUserBookNumber(TreasureUserBookNotify? notify)
    {
        if (notify is null || Shown(notify.issueId) is not { } shown || shown.bookNum == notify.bookNum)
            return;
        shown.bookNum = notify.bookNum;
        EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyOnepushBookChange);
    }

    private void UpdateTreasureFreeOrderData(
        int advertFreeCount, int advertGetCount, int coinFreeCount, int coinGetCount, int freeCount, int freeUseCoin)
    {
        mUserFreeData.advertFreeCount = advertFreeCount;
        mUserFreeData.advertGetCount = advertGetCount;
        mUserFreeData.coinFreeCount = coinFreeCount;
        mUserFreeData.coinGetCount = coinGetCount;
        mUserFreeData.freeCount = freeCount;
        mUserFreeData.freeUseCoin = freeUseCoin;
    }

    private void UpdateRemindState(TreasureDetailResponse? detail, bool isOpenRemaind, bool isCurIssuse, bool isEvery)
    {
        if (detail is null || mCurTreasureData is null)
            return;
        var flag = isOpenRemaind ? 1 : 0;
        var isOfThis = isCurIssuse || detail.currentIssueId == 0;
        if (isEvery || isOfThis)
            detail.booked = flag;
        if (isEvery || !isOfThis)
            detail.CurrentBooked = flag;
    }

    /// <summary>The record on the screen, if news of this issue concern it: another one may have been asked for already.</summary>
    private TreasureDetailResponse? Shown(int issueId) =>
        issueId == mCurIssuseId && mCurTreasureData?.issueId == issueId ? mCurTreasureData : null;

    /// <summary>Each record brings its own first page of buyers. A newer one of the same issue keeps those that are known below it.</summary>
    private void MakeCurrent(TreasureDetailResponse data)
    {
        var known = mCurTreasureData?.issueId == data.issueId ? mCurTreasureData.buyers ?? [] : [];
        var meeting = known.FindIndex(buyer => buyer.id == data.buyers?.LastOrDefault()?.id);
        mCurTreasureData = data;
        mIsFinisheShowPlayerData &= meeting >= 0;
        if (meeting >= 0)
            data.buyers!.AddRange(known.Skip(meeting + 1));
        if (data.buyers is [.., var last])
            LastParticipatePlayerId = last.id;
    }

    private void EndHold()
    {
        NewCacheIssuseData = null;
        CacheSeldWinBarrageData.ForEach(InsertOrAddBarrage);
        CacheSeldWinBarrageData.Clear();
    }
}
