/*
 * Confirms a placed bet in a panel that slides in and out. ShowView opens the window and then
 * hands the order to InitPromptPage, which sets what the continue button does: play a video for
 * this order, or just close. An order list that arrives meanwhile can withdraw the offer through
 * TakeOfferBack, which runs InitPromptPage again. The buttons and messages here close the window
 * through HideContentTween, which slides the panel down and then hides the page.
 */
namespace Qel.Brenlo;

/// <summary>Slides up when a bet is placed, and offers a video that raises what it can win.</summary>
public class UIMatchBetSuccessPopwindow : UIBasePopWindow
{
    private const float S_Height = 350, S_HeightWithBanner = 430;
    private const float S_HiddenY = -435;
    private const float S_SlideSeconds = 0.25f;

    private readonly UIWidgetReference<UIBannerAdViewWidget> bannerWidger = new();

    [Element] private LayoutRect m_Content = null!;
    [Element] private Button m_ContinueButton = null!;
    [Element] private SceneObject m_AdRectParent = null!;
    [Element] private Text m_AdCoinNumberText = null!;
    [Element] private Button m_onCloseBtn = null!;
    [Element] private Button m_ViewDetailsBtn = null!;
    [Element] private SceneObject m_ADIcon = null!;
    [Element] private SceneObject m_CoinIcon = null!;

    private long mProjectId;
    private bool mIsShowAd;
    private Action? mCallback;
    private Tween? mSlide;

    /// <summary>Opens it for an order. The text labels the offer of a video, and the callback shows the order's details.</summary>
    public static void ShowView(string addCoinNum, long projectId, Action? callback, bool isShowAd) =>
        UIPageManager.ShowPopWindow<UIMatchBetSuccessPopwindow>()
            ?.InitPromptPage(addCoinNum, projectId, callback, isShowAd);

    protected override void OnInitialed()
    {
        base.OnInitialed();
        bannerWidger.BindWidget(this, m_AdRectParent, static (page, parent) => UIBannerAdViewWidget.GetBannerAdView(page, parent!));
    }

    protected override void RegisterButtonEvent()
    {
        m_ContinueButton.Clicked += OnContinueClick;
        m_ViewDetailsBtn.Clicked += OnViewDetailsClick;
        m_onCloseBtn.ClickedAfterDraw(AdvertHomeLocation.MatchBuyTipClose, HideContentTween);
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        // The panel is put at its hidden place first, so that the slide to 0 starts there even if
        // an earlier showing left it elsewhere.
        m_Content.SetAnchorPosY(S_HiddenY);
        Slide(0);
        // The banner's space starts closed; BindAdView gets ShowOrHideADBar as a callback, with
        // which it can be opened later.
        ShowOrHideADBar(false);
        bannerWidger.TargetWidget?.BindAdView(AdvertLocation.MatchBet, OnBannerAdClickCallback, ShowOrHideADBar, 140, 710, true);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen(UIEventUsage.ResponseWatchAdverOver, _ => HideContentTween());
        ListenToLateOrders(HideContentTween, RequestPaths.GetMatchTradeAdvertUrl);
        Listen<ResponseModelOfMatchAllOrderListResponse?, HttpErrorResponse?>(
            UIEventUsage.ResponseMatchTradeOrderRecord, (_, _, _) => TakeOfferBack());
    }

    /// <summary>A video adds nothing to a bet that has lost meanwhile, or was given back.</summary>
    private void TakeOfferBack()
    {
        // When the list doesn't hold this order, Find gives null, the pattern below fails and the
        // offer stays.
        var order = MatchTradeDataMgr.mAllMatchTradeRecords.Find(order => order.id == mProjectId);
        // For a fillAmount of 100, a bonus of 0 or 100 on a finished order ends the offer, while
        // 185 keeps it. The same id and callback go in again, so the details button still works.
        if (order is { status: ProjectStatus.Done } && order.bonus <= order.fillAmount)
            InitPromptPage("", mProjectId, mCallback, isShowAd: false);
    }

    private void InitPromptPage(string addCoinNum, long projectId, Action? callback, bool isShowAd)
    {
        mProjectId = projectId;
        mCallback = callback;
        mIsShowAd = isShowAd;
        m_AdCoinNumberText.Value = isShowAd ? addCoinNum : Say("@CONFIRM");
        m_ADIcon.Active = m_CoinIcon.Active = isShowAd;
    }

    private void ShowOrHideADBar(bool isShow)
    {
        m_AdRectParent.Active = isShow;
        bannerWidger.TargetWidget?.ShowOrHideAdAreaView(isShow);
        m_Content.SetSizeDataY(isShow ? S_HeightWithBanner : S_Height);
    }

    private void OnBannerAdClickCallback(ClickType clickType, string clickValue)
    {
        HideContentTween();
        APPFunctionJumpManager.JumpTo(clickType, clickValue);
    }

    private void OnContinueClick()
    {
        if (!mIsShowAd)
        {
            HideContentTween();
            return;
        }

        // PlayVideoAd isn't told which order it is for, so the order is registered before the
        // video starts.
        WatchAdvertDataMgr.S_Instance.SetBetAdvert(mProjectId, BetType.ScoreGame);
        APPFunctionJumpManager.S_Instance.PlayVideoAd(WatchType.BetWatchAddReward, true, WatchAdvertDataMgr.MatchAwardAdd);
    }

    private void OnViewDetailsClick() => mCallback?.Invoke();

    /// <summary>
    /// Hiding the page at once would take the panel away before it had moved.
    /// </summary>
    private void HideContentTween() => Slide(S_HiddenY).OnDone(() => HidePage());

    private Tween Slide(float to)
    {
        // A slide that still runs would pull the panel the other way, as when it is closed within
        // 0.25 seconds of opening.
        mSlide?.Kill();
        mSlide = m_Content.MoveYTo(to, S_SlideSeconds);
        return mSlide;
    }
}
