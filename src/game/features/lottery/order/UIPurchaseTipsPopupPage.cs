/*
 * Confirms a placed lottery order and may offer a video for a higher win. ShowOrder opens the
 * window for a real order and starts a routine that withdraws the offer at the draw, while
 * ShowPurchaseTips takes its texts and callback directly. Both fill the window through SetMessage
 * before it is visible. The main button plays the video while the offer stands and otherwise
 * closes the window. The lottery type picks the advert places, the video bit and the records page
 * from one table.
 */
using System.Collections;

namespace Qel.Brenlo;

/// <summary>Tells that a lottery order is placed, and offers the video that raises its wins.</summary>
public class UIPurchaseTipsPopupPage : UILotteryPlainPopWindow
{
    /// <summary>
    /// BetType.None has no entry. The tutorial's sample order uses it, so on that window the close
    /// button, the back key and the details button do nothing, and it is left by the main button or
    /// the tutorial's own end.
    /// </summary>
    private static readonly Dictionary<BetType, Lottery> S_Lotteries = new()
    {
        [BetType.SuperBall] = new(TransactionGameType.Super5Ball, WatchAdvertDataMgr.Ball5AwardAdd,
            AdvertHomeLocation.Ball5BuyTipClose, AdvertHomeLocation.Ball5BuyTipView),
        [BetType.SuperPick] = new(TransactionGameType.Pick, WatchAdvertDataMgr.PickAwardAdd,
            AdvertHomeLocation.PickBuyTipClose, AdvertHomeLocation.PickBuyTipView),
        [BetType.SuperLotto] = new(TransactionGameType.Lotto, WatchAdvertDataMgr.LottoAwardAdd,
            AdvertHomeLocation.LottoBuyTipClose, AdvertHomeLocation.LottoBuyTipView),
    };

    [Element] private Text m_TipsText = null!;
    [Element] private Text m_DrawText = null!;
    [Element] private Text m_AdCoinNumberText = null!;
    [Element] private Button m_onCloseBtn = null!;
    [Element] private Button m_AdBtn = null!;
    [Element] private Button m_ViewDetailsBtn = null!;
    [Element] private SceneObject m_ADIcon = null!;
    [Element] private SceneObject m_CoinIcon = null!;
    [Element] private SceneObject m_VideoTips = null!;
    [Element] private LayoutRect m_TipsLayout = null!;

    private Action? mCallBack;
    /// <summary>
    /// Decides what the main button does, and must change together with its caption, as ShowOffer
    /// does.
    /// </summary>
    private bool mIsShowAd;
    private long mProjectId;
    private BetType mCurBetType;

    /// <summary>
    /// Opens it for an order that the server has accepted. Its details are the lottery's records, perhaps with an analytics event.
    /// </summary>
    public static void ShowOrder(LotyOrderResponse order, BetType lottery, string tips, string draw, string? detailsEvent = null)
    {
        // The table is read by index only when the callback runs, and the details button has by
        // then checked that the lottery has an entry.
        var window = ShowPurchaseTips(tips, draw, Say("@WinningsUpto", Coins(order.advertBounsMax)), order.projectId, lottery, () =>
        {
            APPFunctionJumpManager.JumpToUIAllTransactionPage(S_Lotteries[lottery].Records, TradeTransactionTypeEnum.All, null);
            if (detailsEvent is not null)
                AppsFlyerManager.AppsFlyCommonTrace(detailsEvent);
        }, isShowAd: order.advertBounsMax > 0);
        // The routine also runs for an order without an offer, where it merely sets the plain
        // state again.
        window?.StartCoroutine(window.OfferUntil(order.openTime));
    }

    /// <summary>The callback is what the button for the details does.</summary>
    public static UIPurchaseTipsPopupPage? ShowPurchaseTips(string tips, string draw, string addCoinNum, long projectId,
        BetType curBetType, Action? callback, bool isShowAd) =>
        UIPageManager.ShowPopWindow<UIPurchaseTipsPopupPage>(
            NameDefine.UIPurchaseTipsPopupPageName,
            PathDefine.UIPurchaseTipsPopupPagePath,
            isCreateInstanceIfIsShowing: true,
            beforeVisibleAct: window => window.SetMessage(tips, draw, addCoinNum, projectId, curBetType, callback, isShowAd));

    /// <summary>
    /// Replaces everything that an earlier order may have left here, including its callback and its
    /// offer.
    /// </summary>
    public void SetMessage(string tips, string draw, string addCoinNum, long projectId, BetType curBetType, Action? callback, bool isShowAd)
    {
        mProjectId = projectId;
        mCurBetType = curBetType;
        mCallBack = callback;
        m_TipsText.Value = tips;
        m_DrawText.Value = draw;
        ShowOffer(isShowAd, addCoinNum);
    }

    protected override void RegisterButtonEvent()
    {
        m_AdBtn.Clicked += OnAdClick;
        m_onCloseBtn.Clicked += OnCloseClick;
        m_ViewDetailsBtn.Clicked += () =>
        {
            // The lottery is looked up at the tap, because the buttons are bound without knowing
            // which order will be shown.
            if (S_Lotteries.TryGetValue(mCurBetType, out var lottery))
                m_ViewDetailsBtn.AfterAdvert(lottery.View, () => mCallBack?.Invoke());
        };
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        // The message's content is ignored, so the end of a watched video closes the window
        // whichever order it was for.
        Listen(UIEventUsage.ResponseWatchAdverOver, _ => Close());
        ListenToLateOrders(Close, RequestPaths.GetBallAdvertUrl, RequestPaths.GetPickAdvertUrl, RequestPaths.GetLottoAdvertUrl);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // The tutorial gets the plain Close, which hides the window without the table lookup and
        // advert step of OnCloseClick.
        LotteryGuideEnd.TryShow(m_TipsLayout, Shade, Close);
    }

    /// <summary>
    /// Reached by the close button and, through the base class, by the back key, so both pass the
    /// same advert place.
    /// </summary>
    protected override void OnCloseClick()
    {
        if (S_Lotteries.TryGetValue(mCurBetType, out var lottery))
            m_onCloseBtn.AfterAdvert(lottery.Close, Close);
    }

    /// <summary>
    /// Without an offer the amount is ignored, the caption becomes a confirmation and all video
    /// decorations vanish.
    /// </summary>
    private void ShowOffer(bool isShowAd, string addCoinNum)
    {
        mIsShowAd = isShowAd;
        m_AdCoinNumberText.Value = isShowAd ? addCoinNum : Say("@CONFIRM");
        m_ADIcon.Active = m_CoinIcon.Active = m_VideoTips.Active = isShowAd;
    }

    /// <summary>Takes the video back as the order's first numbers are drawn, and perhaps its last.</summary>
    private IEnumerator OfferUntil(long openTime)
    {
        // Checked once a frame against the device's clock in Unix seconds. A time already past
        // withdraws the offer without waiting.
        while (LotteryTimes.Now < openTime)
            yield return null;
        ShowOffer(false, "");
    }

    private void OnAdClick()
    {
        if (!mIsShowAd)
        {
            Close();
            return;
        }
        // The order and its lottery are recorded before the video starts, as the call that plays
        // it carries neither the order's id nor its type.
        WatchAdvertDataMgr.S_Instance.SetBetAdvert(mProjectId, mCurBetType);
        // A type without a table entry plays with bit 0 instead of failing.
        var videoBit = S_Lotteries.GetValueOrDefault(mCurBetType)?.VideoBit ?? 0;
        APPFunctionJumpManager.S_Instance.PlayVideoAd(WatchType.BetWatchAddReward, true, videoBit);
    }

    /// <summary>A lottery: its records, the bit of its video, and where the server may play one when a button is tapped.</summary>
    private sealed record Lottery(TransactionGameType Records, long VideoBit, AdvertHomeLocation Close, AdvertHomeLocation View);
}
