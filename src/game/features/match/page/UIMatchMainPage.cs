/*
 * Puts together the page of the current match and redraws it when messages report new markets,
 * another state, a jackpot or orders. ShowMatchMarcketView is the main path: it draws the jackpot
 * and the header, then a frame later chooses between the trade widget and the finished widget in
 * the lower area. OnNotifyMatchStateChange redraws the same parts without that pause. The match is
 * read from MatchTradeDataMgr each time, so the drawing methods take no match as a parameter. The
 * adverts and the tutorial join in through OnInitialed, OnAfterVisible and the messages.
 */
using System.Collections;
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>
/// One football match: the live pitch above, and below it the markets or, once it is over, the player's orders.
/// It holds no match of its own: whoever opens it has filled <see cref="MatchTradeDataMgr"/>.
/// </summary>
public partial class UIMatchMainPage : UIBaseChangePage
{
    /// <summary>
    /// Top offsets of the trade area, counted down from its anchor: expanding lifts the edge by
    /// 224, from -522 to -298.
    /// </summary>
    private const float S_CollapsedTop = -522;
    private const float S_ExpandedTop = -298;

    [Element] private SceneObject m_MatchTitleContent = null!;
    [Element] private Button m_JackpotContent = null!;
    [Element] private SceneObject m_JackpotValueContentParent = null!;
    [Element] private LayoutRect m_MatchContentMenu = null!;
    [Element] private Button m_Summary = null!;
    [Element] private Button m_Lineups = null!;
    [Element] private Button m_Rank = null!;
    [Element] private Button m_Share = null!;
    [Element] private LayoutRect m_TradingContent = null!;

    private List<Image> mAllJackpotValueImgs = [];
    /// <summary>
    /// Starts at -1 so that a first jackpot of 0 still differs from it and gets its digits drawn.
    /// </summary>
    private long mPreviousShowJackpotValue = -1;
    private bool mIsExpanded;
    private Tween? mExpandTween;
    /// <summary>
    /// Both widgets are null until ShowLowerArea first needs them, and stay set after they are
    /// hidden. Not null therefore does not mean visible.
    /// </summary>
    private UITradeContentWidget? mUITradeContentWidget;
    private UIMathFinishWidget? mUIMathFinishWidget;

    public override bool mIsPageBlockAnyWherePopWindow { get; set; } = true;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    /// <summary>
    /// Null as long as there is no trade area or no bet panel in it.
    /// </summary>
    protected override Button? mOpenPanelCross => mUITradeContentWidget?.mUITradeBettleOperateWidget?.Cross;

    private static MatchModelResponce? mMatchInfor => MatchTradeDataMgr.mCurMatchModel;

    protected override void OnInitialed()
    {
        base.OnInitialed();
        // The order of this list decides which image gets which digit in ShowJackpotView.
        mAllJackpotValueImgs = [.. m_JackpotValueContentParent.Below<Image>()];
        RequestAdvertInfor();
    }

    protected override void RegisterButtonEvent()
    {
        m_Summary.ClickedAfterDraw(AdvertHomeLocation.MatchDetailSummary, OnSummaryClick);
        m_Lineups.ClickedAfterDraw(AdvertHomeLocation.MatchDetailLineups, OnLineupsClick);
        m_Rank.ClickedAfterDraw(AdvertHomeLocation.MatchDetailRank, OnRankClick);
        m_JackpotContent.ClickedAfterDraw(AdvertHomeLocation.MatchDetailJackpot, OnJackpotClick);
        m_Share.Clicked += OnShareClick;
        m_AdButton.Clicked += OnAdButtonClick;
        m_MatchBtn.Clicked += OnMatchMainAdClick;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_Rank.Object.Active = !UIEntryConfig.DisableMatchRankSwitch();
        m_Lineups.Object.Active = !UIEntryConfig.DisableMatchLinespsSwitch();
        m_Summary.Object.Active = !UIEntryConfig.DisableMatchPrimarySwitch();
        // Adverts start hidden; an advert answer or a change of state brings them back through
        // ShowAdver_MainAd.
        HideAdverts();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<int>(UIEventUsage.OnResponseGetMatchMarcket, OnResponseGetMatchMarcket);
        Listen<int, JackpotResponseJackpotResponse?>(UIEventUsage.ResponseGetMatchJackpotInfor, OnResponseGetMatchJackpotInfor);
        Listen<int>(UIEventUsage.NotifyMatchStateChange, OnNotifyMatchStateChange);
        Listen<ResponseModelOfMatchAllOrderListResponse?, HttpErrorResponse?>(
            UIEventUsage.ResponseMatchTradeOrderRecord, OnResponseGetMatchTradeRecord);
        Listen<bool>(UIEventUsage.ResponseExpandTradeContent, OnResponseExpandTradeContent);
        Listen<AdvertLocation, ResponseModelOfListOfAdvertResponseModel?, HttpErrorResponse?>(
            UIEventUsage.ResponseGetAdvertConfigure, OnResponseGetUserCenterAvdert);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        ShowMatchMarcketView();
        // A slide left over from the last visit is finished first, or it would go on moving the
        // area after the reset below. The offset and mIsExpanded must be reset together, because
        // ExpandOrNotTradeContent trusts the flag.
        mExpandTween?.Complete();
        m_TradingContent.OffsetMax = new Vector2(0, S_CollapsedTop);
        mIsExpanded = false;
        UIHeadInforPopup.ShowUIHeadInforPopupDefault(BackToList);
        TryShowGuideView_Function();
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Math_ShowMatchDetail);
    }

    /// <summary>
    /// During the tutorial the back menu cannot close the page, which would cut off its chain of
    /// steps.
    /// </summary>
    protected override bool CheckIfCanBackMenuClose() => !UIMatchModule_Guide.IsGuiding && base.CheckIfCanBackMenuClose();

    protected override void OnBackMenuClickBackPage() => UIHeadInforPopup.BackOperate();

    /// <summary>
    /// The way back always leads to the list: to the one that was left, if the player came from there.
    /// True lets the bar go back by itself.
    /// </summary>
    private static bool BackToList()
    {
        if (UIPageManager.IsPreviousPageMatch(NameDefine.UIMatchListPageName))
            return true;

        // The jump replaces the bar's own step back, hence the false: with true both would happen.
        APPFunctionJumpManager.JumpTo(ClickType.MatchList);
        return false;
    }

    private static void OnSummaryClick()
    {
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Math_ShowMatchDetail_Summary);
        UIPageManager.ShowPopWindow<UIMatchSummaryPopWindow>();
    }

    private static void OnLineupsClick()
    {
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Math_ShowMatchDetail_Lineup);
        UIPageManager.ShowPopWindow<UIMatchLineupsPopWindow>();
    }

    private static void OnRankClick()
    {
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Math_ShowMatchDetail_Rank);
        // The tap is traced for every type of match, but the ranking opens only for a single
        // player match.
        if (MatchInforDataMgr.mCurMatchType == MatchTypeEnum.SinglePlayer)
            UIPageManager.ShowPopWindow<UIMatchRankingPopWindow>();
    }

    private static void OnJackpotClick() => MatchInforModuleManager.RequestGetMatchJackpotInfor(MatchTradeDataMgr.mCurMatchID);

    private static void OnResponseGetMatchJackpotInfor(int messageId, int matchId, JackpotResponseJackpotResponse? jackpot)
    {
        // The answer may come after the player has opened another match, so one with a different
        // id is dropped, as is an empty one.
        if (jackpot is not null && matchId == MatchTradeDataMgr.mCurMatchID)
            UIPageManager.ShowPopWindow<UIMatchJackpotPopWindow>()?.ShowJackpotInfor(jackpot);
    }

    private void OnShareClick()
    {
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Math_ShowMatchDetail_Share);
        var match = mMatchInfor;
        UIMatchShareContentWidget.Show(this).ShowMatchShareContent(
            MatchTradeDataMgr.mCurMatchHomeTeamName, match?.homeTeamIcon,
            MatchTradeDataMgr.mCurMatchGuestTeamName, match?.guestTeamIcon,
            KickOff(match?.matchTime), match?.competitionName, Goals(match?.homeTeamScore), Goals(match?.guestTeamScore));

        // Without a kick-off time the card's middle text is empty, while a missing score below is
        // shown as 0.
        static string KickOff(long? time) =>
            time is { } kickOff ? $"{QelCommon.DataTimeFormat_DDMMYYYY(kickOff)} \n {QelCommon.LocalTime(kickOff, "HH:mm")}" : "";

        static string Goals(string? score) => string.IsNullOrEmpty(score) ? "0" : score;
    }

    private void OnResponseGetMatchMarcket(int messageId, int matchId) => ShowMatchMarcketView();

    private void OnResponseExpandTradeContent(int messageId, bool isExpand) => ExpandOrNotTradeContent(isExpand);

    private void OnNotifyMatchStateChange(int messageId, int matchId)
    {
        ShowJackpotView();
        ShowHeader();
        // Every state but Finished keeps the markets here, Suspended included. Without a match the
        // pattern fails, and the orders show.
        ShowLowerArea(isTrading: mMatchInfor is { state: not MatchState.Finished });
        ShowAdver_MainAd(S_AdvertPosition);
    }

    /// <summary>The orders bring along a match that the room no longer knows.</summary>
    private void OnResponseGetMatchTradeRecord(int messageId, ResponseModelOfMatchAllOrderListResponse? response, HttpErrorResponse? error)
    {
        // Only fills a gap: a match already stored is never replaced by the one that comes with
        // the orders.
        if (error is not null || response?.data?.match is not { } match || mMatchInfor is not null)
            return;

        // The score text is put together from the two goals, for example 2 and 1 to "2:1", before
        // the match is stored for the whole page.
        match.score = $"{match.homeTeamScore}:{match.guestTeamScore}";
        MatchTradeDataMgr.mCurMatchModel = match;
        ShowHeader();
    }

    private void ShowMatchMarcketView()
    {
        ShowJackpotView();
        // ShowHeader runs at once, before the coroutine starts, so the score is up to date even
        // though the lower area waits.
        StartCoroutine(Steps(ShowHeader()));

        IEnumerator Steps(UIMatchLiveContentWidget header)
        {
            RefreshUpperMatchPanel(header);
            yield return null;
            // Read after the pause, so a change during that frame counts. Only Open and Running
            // show the markets; any other state, or no match, shows the orders.
            var isTrading = mMatchInfor?.state is MatchState.Open or MatchState.Running;
            ShowLowerArea(isTrading);
            // The trade area may have been slid up when trading ended, so it is brought back down
            // for the orders. Nothing moves if it is down already.
            if (!isTrading)
                ExpandOrNotTradeContent(false);
        }
    }

    private UIMatchLiveContentWidget ShowHeader()
    {
        var header = ShowWidget<UIMatchLiveContentWidget>(m_MatchTitleContent);
        header.SetAsFirstSibling();
        // Runs on every call, also with no match, so the header gets the score before its state is
        // drawn.
        header.UpdateMatchScore(mMatchInfor);
        return header;
    }

    private void RefreshUpperMatchPanel(UIMatchLiveContentWidget header)
    {
        switch (mMatchInfor?.state)
        {
            case MatchState.Open: header.ShowMatchOpenStatus(); break;
            case MatchState.Running: header.ShowMatchRunningStatus(); break;
            case MatchState.Finished: HandleEventStateFinished(header); break;
            // These states add nothing to the header, which keeps what UpdateMatchScore has shown.
            // A state outside all the cases is logged, and the page carries on.
            case null or MatchState.Cancelled or MatchState.Suspended or MatchState.Abandoned: break;
            case var state: Debug.LogError("Unknown state of a match: {0}", state); break;
        }
    }

    private void HandleEventStateFinished(UIMatchLiveContentWidget header)
    {
        EventTrigger.TriggerMessage((int)UIEventUsage.NotifyMatchFinished);
        header.ShowMatchFinishedStatus();
        // Hides the markets right away; ShowLowerArea puts the orders in their place only a frame
        // later.
        mUITradeContentWidget?.HidePage();
    }

    private void ShowLowerArea(bool isTrading)
    {
        // Both widgets live in the same parent, so the one is hidden before the other is shown.
        // The hidden one stays in its field for the next switch.
        if (isTrading)
        {
            mUIMathFinishWidget?.HidePage();
            mUITradeContentWidget = ShowWidget<UITradeContentWidget>(m_TradingContent.Object);
        }
        else
        {
            mUITradeContentWidget?.HidePage();
            mUIMathFinishWidget = ShowWidget<UIMathFinishWidget>(m_TradingContent.Object);
        }
    }

    private void ShowJackpotView()
    {
        m_JackpotContent.Object.Active = mMatchInfor is { jackpotPercent: > 0 };
        // The digits are redrawn only when the amount has changed. The visibility above is set on
        // every call, because the percentage can change while the amount stays the same.
        if (mMatchInfor is not { } match || match.jackpot == mPreviousShowJackpotValue)
            return;

        mPreviousShowJackpotValue = match.jackpot;
        var digits = MatchJackpotController.GetWillShowRollerItemInfor(match.jackpot, MatchJackpotController.RollerCount, 0);
        // Zip stops at the shorter list, so surplus images keep their sprite and surplus digits
        // are dropped.
        foreach (var (image, digit) in mAllJackpotValueImgs.Zip(digits))
            image.ShowSprite(SpritePathDefine.MatchJackpot_NumXPath, digit);
    }

    /// <summary>Slides the markets up over the menu, or back.</summary>
    private void ExpandOrNotTradeContent(bool isExpand)
    {
        // A repeated request for the present state ends here; otherwise the area would jump back
        // and slide a second time.
        if (isExpand == mIsExpanded)
            return;

        mIsExpanded = isExpand;
        mExpandTween?.Kill();
        // A killed slide leaves the edge somewhere between the two offsets. It is put at the full
        // start first, so expanding runs from -522 to -298 and collapsing the other way, each in
        // 0.2 seconds.
        m_TradingContent.OffsetMax = new Vector2(0, isExpand ? S_CollapsedTop : S_ExpandedTop);
        mExpandTween = m_TradingContent.OffsetMaxTo(new Vector2(0, isExpand ? S_ExpandedTop : S_CollapsedTop), 0.2f);
    }
}
