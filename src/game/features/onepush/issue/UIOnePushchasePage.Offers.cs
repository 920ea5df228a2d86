/*
 * Fills the surroundings of the issue page and wires their clicks. Clicks that need an issue read
 * Record at that moment, so they do nothing or fall back while none is known. Answers from the
 * server come back as messages that ListenToOffers subscribes to, and these redraw the free
 * orders, the voucher button or the advert flags. The banner depends on two static flags, which
 * are set when the page is initialised, settled by the advert answer and cleared when the page is
 * destroyed.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

// What stands around the issue whatever its state: the top bar, free orders, the ways to details and earlier draws, the banner.
public partial class UIOnePushchasePage
{
    private const AdvertLocation Location = AdvertLocation.UIOnePushchasePage;

    /// <summary>
    /// True from the page's own advert request until the answer for this location arrives. It is
    /// static because the static banner method and message handler share it.
    /// </summary>
    private static bool mIsRequestAdvert;
    private static bool mIsErrorResponse;

    [Element] private Button m_ProductInforContent = null!;
    [Element] private Button m_DrawHistoryButton = null!;
    [Element] private Button m_FreeIcon = null!;
    [Element] private SceneObject m_SelPanel = null!;
    [Element] private SceneObject m_NorPanel = null!;
    [Element] private Image m_ProgressBottom = null!;
    [Element] private Text m_FreeSelNumber = null!;
    [Element] private Text m_FreeNorNumber = null!;

    private readonly Countdown mRenewal = new();

    private static UIOnepushChaseHeadWidget? HeadWidget => UIHeadInforPopup.TryGetUIHeadInforPopup()?.MUIOnepushChaseHeadWidget;

    /// <summary>Tells how to come by cash and vouchers.</summary>
    public static void OnHeadMoneyClickCallback() => UIGetVouchersPopupPage.TellWaysToCash(isOnePush: true);

    /// <summary>Has a banner show the page's advert of a slot. It asks for one itself only when the page's request has failed.</summary>
    public static void ShowBannerAdvert_Onepush(int position, UIBannerAdViewWidget? banner,
        Action<ClickType, string> onClick, Action<bool> onLoad, float maxHeight, float maxWidth)
    {
        // The last argument is true only once the request has ended in an error. While it is
        // pending the flags are true and false, which gives false; after an error they are false
        // and true, which gives true; after a success both are false.
        banner?.BindAdView(Location, onClick, onLoad, maxHeight, maxWidth, position, !mIsRequestAdvert && mIsErrorResponse);
        // The area starts hidden, and it is left to the caller's onLoad to show it.
        banner?.ShowOrHideAdAreaView(false);
        if (AdvertDataMgr.S_Instance.GetLocaltion_PositionAd(Location, position) is { } advert)
            banner?.SetShowAdvertView(advert, false);
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        // Set before the request goes out, so that even an immediate answer finds the flag up and
        // can clear it.
        mIsRequestAdvert = true;
        WatchAdvertModuleManager.RequestGetUIPageAdvert(Location, false);
    }

    protected override void RegisterButtonEvent()
    {
        m_FreeIcon.Clicked += OnFreeClick;
        m_ProductInforContent.ClickedAfterDraw(AdvertHomeLocation.TreasureRecordGoodsInfo, OnClickProductDetail);
        m_DrawHistoryButton.ClickedAfterDraw(AdvertHomeLocation.TreasureRecordResults, OnClickPreviousDraw);
    }

    protected override void OnBeforeDestroyed()
    {
        base.OnBeforeDestroyed();
        AdvertDataMgr.S_Instance.RemoveNormalAd(Location);
        // Static flags outlive the page; left set, they would carry an old failure into the next
        // visit.
        mIsRequestAdvert = mIsErrorResponse = false;
    }

    private void ListenToOffers()
    {
        Listen<AdvertLocation, ResponseModelOfListOfAdvertResponseModel?, HttpErrorResponse?>(
            UIEventUsage.ResponseGetAdvertConfigure, OnResponseGetAdvertConfigure);
        Listen<List<RechargeInfo>, bool>(UIEventUsage.ResponseGetVoucherPromotion, OnResponseGetVoucherPromotion);
        // RequestBuyFreeOrder raises the counts before it sends this message, so the redraw
        // already reads the new numbers.
        Listen<bool>(UIEventUsage.ResponseBuyFree, (_, isSuccess) =>
        {
            if (isSuccess)
                InitFreeOrder();
        });
    }

    private void ShowHeadBar()
    {
        UIHeadInforPopup.ShowUIHeadInforPopup([HeadContentMenuEnum.Money], DoBackPageOperate);
        var hasHelp = ApplicationManager.AppDynamicConfigure.SwithOnePushHowToPlay;
        // A null callback hides its button, so the help button shows only while the server's
        // switch is on.
        HeadWidget?.ShowShareOrHelpView(hasHelp ? OnHeadHelpClick : null, OnHeadShareClick);
        UIHeadInforPopup.BindHeadMenuCallbackWithPage(HeadContentMenuEnum.Money, this, OnHeadMoneyClickCallback);
        HeadWidget?.transform?.FillFrom(static () => UIGetVouchersPopupPage.RequestVoucherPacks(isClick: false), static () => true);
    }

    /// <summary>
    /// Without a record the null callback hides the reminder button, so this has to run again once
    /// an issue is known.
    /// </summary>
    private static void UpdateRemindEntryView() =>
        HeadWidget?.ShowRemindView(Record is null ? null : UIOnePushchasePreViewWidget.OnRemainClick);

    private static void OnHeadHelpClick() => UIOnePushchaseHowToPlayPage.ShowHowToPlay();

    private static void OnVouchersClick() => UIGetVouchersPopupPage.RequestVoucherPacks(isClick: true);

    private static void OnFreeClick() => UIOnePushchaseFreeOrderPopwindow.ShowOnePushchaseFreeOrder(State.mUserFreeData, Record);

    private static void OnHeadShareClick()
    {
        if (Record is { } record)
        {
            var picture = record.banner.GetFirstItem();
            UIOnePushchaseProductDetailShareView.ShareProductDetailView(UISharePoster.ShareAsTask, record.title ?? "", picture);
            return;
        }
        // With no issue to picture, a general text with the app's download address is shared
        // instead.
        var text = $"{Say("@OnePushcha_ShareTip")} {APPFunctionJumpManager.GetDownloadAppAddress()}";
        APPFunctionJumpManager.S_Instance.ShareText(text, false, ShareType.CommonShare);
    }

    private static void OnClickProductDetail()
    {
        Trace(AppsFlyerEventDefine.OnePush_ProductDetail);
        if (Record is { } record)
            UIOnePushchaseProductDetailPage.ShowProductDetail(record.goodsId);
    }

    private static void OnClickPreviousDraw()
    {
        Trace(AppsFlyerEventDefine.OnePush_History);
        if (Record is not null)
            UIOnePushchaseBetHistoryPage.ShowHistotyView();
    }

    private static void OnResponseGetAdvertConfigure(
        int messageId, AdvertLocation location, ResponseModelOfListOfAdvertResponseModel? reply, HttpErrorResponse? error)
    {
        // The message carries a location because other pages' adverts are answered through it too;
        // those must not touch this page's flags.
        if (location != Location)
            return;
        mIsRequestAdvert = false;
        mIsErrorResponse = error is not null;
    }

    /// <summary>The pack is shown when it was asked for, and unasked only at the very first visit.</summary>
    private static void OnResponseGetVoucherPromotion(int messageId, List<RechargeInfo> packs, bool isClick)
    {
        HeadWidget?.ShowVouchersView(packs.Count > 0 ? OnVouchersClick : null);
        if (!isClick)
        {
            // The key counts as true until it is first written. The first unasked answer uses it
            // up, even one without packs; later unasked answers only update the button.
            if (!PlayerPrefsManager.Getbool(PlayerPrefsKeyDefine.OnePushchaseFirstTime_VoucherEntryKey, true))
                return;
            PlayerPrefsManager.SetBool(PlayerPrefsKeyDefine.OnePushchaseFirstTime_VoucherEntryKey, false);
        }
        if (packs is [var pack, ..])
            UIOnePushchasePromotionPopwindow.ShowPromotionView(pack);
        else if (isClick)
            Tell("@RechargePromotion");
    }

    /// <summary>How many free orders can still be had today, or how long it is until there are new ones.</summary>
    private void InitFreeOrder()
    {
        var free = State.mUserFreeData;
        var total = free.advertFreeCount + free.coinFreeCount;
        // With 3 free orders for adverts and 2 for coins, of which one each is taken, the total is
        // 5 and 3 are left.
        var left = total - free.advertGetCount - free.coinGetCount;
        // Stopped before any branch, or an earlier countdown would go on writing after the icon is
        // hidden or orders are available again.
        mRenewal.Stop();
        // Hiding the icon at a total of 0 also keeps the division below from meeting a zero.
        m_FreeIcon.Object.Active = total > 0 && IsPushchaseEntry;
        if (!m_FreeIcon.Object.Active)
            return;

        var wiggle = m_FreeIcon.Object.Get<Motion>()!;
        m_SelPanel.Active = left >= 1;
        m_NorPanel.Active = left < 1;
        m_FreeIcon.ShowSprite(left >= 1 ? SpritePathDefine.OnePushchaseFreeSelSpritePath : SpritePathDefine.OnePushchaseFreeNorSpritePath);
        if (left >= 1)
        {
            // The cast comes before the division, as whole numbers would give 0 for 3 of 5 instead
            // of 0.6.
            m_ProgressBottom.FillAmount = (float)left / total;
            m_FreeSelNumber.Value = $"{left}/{total}";
            wiggle.Play();
            return;
        }
        wiggle.Stop();
        var now = DateTime_Ex.ToLocal(DateTime_Ex.TimestampToDateTime(CommonDataMgr.GetServerTimeDiefference()));
        // The wait runs to the next midnight of the converted local time: at 22:30 it is an hour
        // and a half, so the countdown starts from 5400 seconds.
        var untilMidnight = now.Date.AddDays(1) - now;
        m_FreeNorNumber.Value = ShortTime(untilMidnight);
        mRenewal.Start((long)untilMidnight.TotalSeconds, time => m_FreeNorNumber.Value = DateTime_Ex.TimeSpanFormat_HMS(time, ":"));
    }

    private void ShowBanner()
    {
        var banner = Bottom(UIBannerAdViewWidget.GetBannerAdView(this, m_BottomContentArea));
        ShowBannerAdvert_Onepush(1, banner, APPFunctionJumpManager.JumpTo, OnLoadBannerAdCallback, 710, 140);

        void OnLoadBannerAdCallback(bool isSuccess)
        {
            // The state is checked when the load ends, not when it was asked for, as the issue may
            // have moved on meanwhile. The banner shows only before the sale or while the draw is
            // awaited; in any other state, or after a failed load, it stays hidden.
            if (!isSuccess || mOnePushChaseState is not (OnePushChaseState.PreSell or OnePushChaseState.Opening))
                return;
            banner?.ShowOrHideAdAreaView(true);
            // Called after the area is shown, so that the scroll height is worked out with the
            // banner in place.
            UpdateMiddleScrollRectHeight();
        }
    }
}
