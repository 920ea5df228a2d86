/*
 * Lists football matches on three tabs and leads from a row to its match page or to a bet. The
 * matches live in MatchInforDataMgr; matchForShowingMathInfors holds those of the current tab for
 * the scroller. Once visible, the page asks for the whole list, whose answer runs through
 * ShowMatches. Smaller updates reach OnResponseMatchInforListReflush, which redraws the visible
 * rows and asks for the whole list again when a state has changed. A tap notes its match in
 * mAskedMatchId, and the match page opens when markets for that id arrive. A due tutorial works on
 * samples instead.
 */
using System.Collections;
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>The football matches of the day on three tabs, each with quick bets on its result.</summary>
public class UIMatchListPage : UIBaseChangePage
{
    private const string S_PlaceParameter = "place";

    /// <summary>
    /// The scroller reads this one list, so it is refilled in place and followed by a Reload. Its
    /// models can be older than the stored ones.
    /// </summary>
    private readonly List<MatchModelResponce> matchForShowingMathInfors = new(50);

    [Element] private Button m_onAll = null!;
    [Element] private Button m_onHot = null!;
    [Element] private Button m_onMyGame = null!;
    [Element] private SceneObject m_AllSelect = null!;
    [Element] private SceneObject m_HotSelect = null!;
    [Element] private SceneObject m_MyGameSelect = null!;
    [Element] private GradientPro m_AllText = null!;
    [Element] private GradientPro m_hotText = null!;
    [Element] private GradientPro m_myGameText = null!;
    [Element] private RecyclingList m_Scroller = null!;
    [Element] private SceneObject m_NoDataContent = null!;
    [Element] private SceneObject m_TradeContent = null!;

    /// <summary>
    /// Made at the first pick. Until then it is null, and with it mOpenPanelCross.
    /// </summary>
    private UITradeBettleOperateWidget? mUITradeBettleOperateWidget;
    private UIMathlistNoDataWidget? mUIMathlistNoDataWidget;

    /// <summary>Where the list stood when the player left it, until its rows are there again.</summary>
    private Vector2? mPlaceToReturn;

    /// <summary>How far each match was when the whole list was last asked for.</summary>
    private List<(int, MatchState)> mListedStates = [];

    /// <summary>The match whose row was tapped. Pushed markets come with the same message, and open nothing.</summary>
    private int? mAskedMatchId;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    protected override Button? mOpenPanelCross => mUITradeBettleOperateWidget?.Cross;

    /// <summary>
    /// Builds a new list at each read, so a copy kept in mListedStates does not change with the
    /// store. Its pairs compare by value, which lets SequenceEqual notice a changed state, order or
    /// number of matches.
    /// </summary>
    private static List<(int, MatchState)> CurrentStates =>
        MatchInforDataMgr.mAllMatchInforModels.ConvertAll(static match => (match.matchId, match.state));

    /// <summary>
    /// Evaluated anew at each use, so it gives the rows that the scroller has at that moment.
    /// </summary>
    private IEnumerable<UIMatchListContentItem> VisibleRows => m_Scroller.Rows.OfType<UIMatchListContentItem>();

    /// <summary>Opens the list with all matches.</summary>
    public static UIMatchListPage? EntryMathListPageAll() =>
        UIPageManager.OpenChangePage<UIMatchListPage>(beforeVisibleAct: static page => page.ShowMatchListView(MatchInforTypeEum.All));

    /// <summary>Chooses a tab; its rows come with the next list.</summary>
    public void ShowMatchListView(MatchInforTypeEum tab)
    {
        MatchInforDataMgr.SetMatchInforTypeEum(tab);
        // A place belongs to the list that was left. Whoever wants to return to one must set it
        // after this call.
        mPlaceToReturn = null;
        if (!UIMatchModule_Guide.CheckIfNeedShowGuide())
            transform!.FillFrom(MatchInforModuleManager.RequestGetMyTradeMatchInforList, static () => true);
        // This empties the list as well. The rows come back with the answer to the request in
        // OnAfterVisible.
        ShowMenuButtonState();
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        m_Scroller.Show<UIMatchListContentItem, MatchModelResponce>(() => matchForShowingMathInfors, (row, match) =>
        {
            // An update replaces changed models in the store, but this list is refilled just when
            // its ids change. A row scrolled into view would show an old score without this
            // lookup. The listed model serves when the store has none, as with a match that has
            // left.
            var newest = MatchInforDataMgr.GetMatchModelResponceByID(match.matchId) ?? match;
            row.InitialedMatchListContentView(newest, OnMatchListItemClick);
        });
    }

    protected override void RegisterButtonEvent()
    {
        m_onAll.ClickedAfterDraw(AdvertHomeLocation.MatchAll, OnAllMatchGameCilck);
        m_onHot.ClickedAfterDraw(AdvertHomeLocation.MatchInPlay, OnHotGameCilck);
        m_onMyGame.ClickedAfterDraw(AdvertHomeLocation.MatchMy, OnMyGameCilck);
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        // Forgets a tap from an earlier visit, so that late markets for it do not open a page.
        mAskedMatchId = null;
        UIHeadInforPopup.ShowUIHeadInforPopup([HeadContentMenuEnum.Gold], BackPageOperate)?.ShowShareButton();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<UITradeBettingItem?>(UIEventUsage.NotifySelectBettingContentChange, OnNotifySelectBettingContentChange);
        Listen<MatchInforTypeEum>(UIEventUsage.ResponseGetMatchInforList, OnResponseGetMatchInforList);
        Listen<int>(UIEventUsage.OnResponseGetMatchMarcket, OnResponseGetMatchMarcket);
        Listen(UIEventUsage.ResponseGetAllMyTradeMatch, OnResponseGetMyTradeMatch);
        Listen(UIEventUsage.ResponseMatchInforListReflush, OnResponseMatchInforListReflush);
        Listen<MatchBetResponse?>(UIEventUsage.ResponseMatchTradeBettingSuccessOrFail, OnResponseTradeBetting);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Math_ListViewShow);
        // Asking for the real list would overwrite the tutorial's samples, so the rest is left
        // out.
        if (TryShowGuideView())
            return;

        MatchInforSocketClient.Instance.RequestGetMatchInforList(true);
        // While the scroller is hidden, ShowMatches builds the list from the top instead of
        // following the rows of the last visit, and updates do not fill it early.
        m_Scroller.Object.Active = false;
        mUIMathlistNoDataWidget?.HidePage();
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UIMatchListPage, false);
        RegisterUpdateCallback(UpdateCallbackUsage.Update, false);
    }

    /// <summary>Without a line nobody knows whether the list is empty, and a notice of that takes the place of the tips.</summary>
    protected override void UpdateCall()
    {
        if (mUIMathlistNoDataWidget is { mIsActivite: true } tips && !MatchInforSocketClient.Instance.IsUpToDate)
            tips.HidePage();
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Read back under the same key in OnBackPageProcessCallback, when the player returns.
        AddBackPageParameters(S_PlaceParameter, m_Scroller.Object.Get<ScrollView>()!.Position);
        RegisterBackPageProcess();
    }

    protected override void OnBackPageProcessCallback(UIBaseChangePage uIBaseChange, Dictionary<string, object?> parameters)
    {
        if (uIBaseChange is UIMatchListPage page)
        {
            // This call clears mPlaceToReturn, so the place is set after it. A missing place or
            // one of another type becomes null, and the list then starts at the top.
            page.ShowMatchListView(MatchInforDataMgr.mCurMatchInforType);
            page.mPlaceToReturn = parameters.GetValueOrDefault(S_PlaceParameter) as Vector2?;
        }

        base.OnBackPageProcessCallback(uIBaseChange, parameters);
        UIHeadInforPopup.ShowUIHeadInforPopupDefault(BackPageOperate);
    }

    /// <summary>
    /// During the tutorial the back key is refused before the base class is asked.
    /// </summary>
    protected override bool CheckIfCanBackMenuClose() => !UIMatchModule_Guide.IsGuiding && base.CheckIfCanBackMenuClose();

    protected override void OnBackMenuClickBackPage() => UIHeadInforPopup.BackOperate();

    /// <summary>
    /// Decides which stored matches a tab holds. Hot means running now, so a match joins that tab
    /// at its kick-off and leaves it at its end.
    /// </summary>
    private static bool IsOnTab(MatchModelResponce match) => MatchInforDataMgr.mCurMatchInforType switch
    {
        MatchInforTypeEum.All => true,
        MatchInforTypeEum.Hot => match.state == MatchState.Running,
        MatchInforTypeEum.MyTrade => MatchInforDataMgr.IsMyTradeMatch(match.matchId),
        _ => false,
    };

    private static bool BackPageOperate()
    {
        APPFunctionJumpManager.JumpToHomePage();
        return false;
    }

    private void OnAllMatchGameCilck() => SwitchTab(MatchInforTypeEum.All, AppsFlyerEventDefine.Math_ListViewShow_All);

    private void OnHotGameCilck() => SwitchTab(MatchInforTypeEum.Hot, AppsFlyerEventDefine.Math_ListViewShow_InPlay);

    private void OnMyGameCilck() => SwitchTab(MatchInforTypeEum.MyTrade, AppsFlyerEventDefine.Math_ListViewShow_My);

    private void SwitchTab(MatchInforTypeEum tab, string trace)
    {
        // A refused change ends here, without a trace and without dropping the pick.
        if (!MatchInforDataMgr.SetMatchInforTypeEum(tab))
            return;

        AppsFlyerManager.AppsFlyCommonTrace(trace);
        ShowMenuButtonState();
        // Runs after ShowMenuButtonState, which empties the list. The rows come at once from the
        // stored matches, without a request.
        ReflushOrCreateMatchList();
    }

    /// <summary>Marks the current tab over an empty list.</summary>
    private void ShowMenuButtonState()
    {
        // The rows and the pick go together: a picked option belongs to a row that is about to
        // vanish.
        matchForShowingMathInfors.Clear();
        m_Scroller.Reload();
        DropPick();
        // Tells the other listeners too that nothing is picked; this page's own handler just drops
        // the pick once more.
        EventTrigger.TriggerMessage<UITradeBettingItem?>((int)UIEventUsage.NotifySelectBettingContentChange, null);

        var tab = MatchInforDataMgr.mCurMatchInforType;
        m_AllSelect.Active = m_AllText.Enabled = tab == MatchInforTypeEum.All;
        m_HotSelect.Active = m_hotText.Enabled = tab == MatchInforTypeEum.Hot;
        m_MyGameSelect.Active = m_myGameText.Enabled = tab == MatchInforTypeEum.MyTrade;
    }

    /// <summary>
    /// Builds the list from the top, losing the scroll position; FollowMatches is the way that
    /// keeps it. An empty tab shows its tips just when the socket client is up to date, because
    /// otherwise the emptiness may mean missing data.
    /// </summary>
    private void ReflushOrCreateMatchList()
    {
        matchForShowingMathInfors.Clear();
        matchForShowingMathInfors.AddRange(MatchInforDataMgr.mAllMatchInforModels.Where(IsOnTab));

        m_Scroller.Object.Active = matchForShowingMathInfors.Count > 0;
        m_Scroller.Reload();
        if (!m_Scroller.Object.Active && MatchInforSocketClient.Instance.IsUpToDate)
            ShowEmptyTips();
        else
            mUIMathlistNoDataWidget?.HidePage();
    }

    private void ShowEmptyTips()
    {
        // Kept once made. If none could be made, the next empty list tries again.
        mUIMathlistNoDataWidget ??= UIMathlistNoDataWidget.GetNoDataWidget(this, m_NoDataContent);
        if (mUIMathlistNoDataWidget is not { } tips)
            return;

        switch (MatchInforDataMgr.mCurMatchInforType)
        {
            case MatchInforTypeEum.MyTrade:
                tips.ShowNoDataView("@notHaveMyGames", "@MatchlistMyGameTip2", OnAllMatchGameCilck);
                break;
            case MatchInforTypeEum.Hot:
                tips.ShowNoDataView("@MatchlistInplayTip1", "@MatchlistInplayTip2",
                    static () => APPFunctionJumpManager.JumpTo(ClickType.SimulateCup));
                break;
            default:
                tips.ShowNoDataView("@notHaveHotMatch", "", null);
                break;
        }
    }

    private void OnMatchListItemClick(UIMatchListContentItem row)
    {
        // The tutorial takes the tap first and then handles it completely. A row whose match has
        // left the store does nothing.
        if (row.mMatchModel is not { } match || OnGuideDoClickMatchItemProcess(match))
            return;

        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Math_ListViewShow_ClickMatchListItem);
        if (match.state is MatchState.Cancelled or MatchState.Abandoned)
        {
            Tell("@matchCancel");
            return;
        }

        // Noted before the match is asked for, so that the answer finds its id in
        // OnResponseGetMatchMarcket.
        mAskedMatchId = match.matchId;
        MatchTradeDataMgr.SetCurMatchHomeGuestTeamName(match.homeTeamName, match.guestTeamName);
        APPFunctionJumpManager.S_Instance.EntrySpecialSoloMatch(match.matchId, null);
    }

    private void DropPick()
    {
        MatchTradeDataMgr.RecordSelectBettingInfor(null, null);
        mUITradeBettleOperateWidget?.HidePage();
    }

    private void OnNotifySelectBettingContentChange(int messageId, UITradeBettingItem? cell)
    {
        // Both tests are needed: the message can carry no cell, or a cell while the store records
        // no pick.
        if (cell is null || !MatchTradeDataMgr.IsSelectBettingItem)
        {
            DropPick();
            return;
        }

        mUITradeBettleOperateWidget ??= UITradeBettleOperateWidget.GetTradeWidget(m_TradeContent, this);
        mUITradeBettleOperateWidget?.NamesMatch = true;
        mUITradeBettleOperateWidget?.ShowBettingOperateView(cell);
        // Picking an option is a step of the tutorial, so it moves on here.
        if (UIMatchModule_Guide.CheckIfNeedShowGuide())
            UIMatchModule_Guide.Instance?.MoveNext();
    }

    private void OnResponseGetMatchInforList(int messageId, MatchInforTypeEum tab)
    {
        // Taken from the fresh list, so that the next update is compared with it and does not ask
        // again for changes it already holds.
        mListedStates = CurrentStates;
        ShowMatches();
        // Set after ShowMatches, as the position needs rows to scroll over. It is used once; later
        // answers leave the player where he is.
        if (mPlaceToReturn is { } place)
            m_Scroller.Object.Get<ScrollView>()!.Position = place;
        mPlaceToReturn = null;
    }

    private void OnResponseGetMatchMarcket(int messageId, int matchId)
    {
        if (matchId == mAskedMatchId)
            MatchViews.OpenMatchPage();
    }

    private void OnResponseGetMyTradeMatch(int messageId)
    {
        // On this tab a new bet changes which matches belong to it, so the list is built again. On
        // the others it changes just the mark on a row.
        if (MatchInforDataMgr.mCurMatchInforType == MatchInforTypeEum.MyTrade)
            ShowMatches();
        else
            foreach (var row in VisibleRows)
                row.RefreshBetFlag();
    }

    private void OnResponseMatchInforListReflush(int messageId)
    {
        // Runs before the ids are compared, since the models may be new while the ids are the
        // same.
        foreach (var row in VisibleRows)
            row.ReflushMatchListItem();

        var matches = MatchInforDataMgr.mAllMatchInforModels.FindAll(IsOnTab);
        var shown = matchForShowingMathInfors.Select(static match => match.matchId);
        // Compares ids in order, not models, which updates replace. On the Hot tab, shown 4, 9 and
        // now 9 means that match 4 has ended, and the list follows.
        var isSame = matches.Select(static match => match.matchId).SequenceEqual(shown);
        // When no match is left for the tab, the old rows stay until the whole list arrives;
        // ShowMatches then puts the tips in their place.
        if (m_Scroller.Object.Active && matches.Count > 0 && !isSame)
            FollowMatches(matches);

        // Where a match stands that has ended, and which have left, only the whole list tells.
        if (CurrentStates is not { Count: > 0 } states || states.SequenceEqual(mListedStates))
            return;
        // Stored before the request, so that further updates with the same states do not ask again
        // while the answer is on its way.
        mListedStates = states;
        MatchInforSocketClient.Instance.RequestGetMatchInforList(isShowMask: false, isUpdate: true);
    }

    /// <summary>Rows that show already stay in their place.</summary>
    private void ShowMatches()
    {
        var matches = MatchInforDataMgr.mAllMatchInforModels.FindAll(IsOnTab);
        if (m_Scroller.Object.Active && matches.Count > 0)
            FollowMatches(matches);
        else
            ReflushOrCreateMatchList();
    }

    /// <summary>Matches have kicked off, ended or come. The row at the top stays where it is, unless it is the first one.</summary>
    private void FollowMatches(List<MatchModelResponce> matches)
    {
        // Top row, its index and its new place are all found before the list is refilled and
        // reloaded. The argument must not be matchForShowingMathInfors itself, which is cleared
        // before the copy.
        var top = VisibleRows.FirstOrDefault();
        var place = matches.FindIndex(match => match.matchId == top?.mMatchModel?.matchId);

        matchForShowingMathInfors.Clear();
        matchForShowingMathInfors.AddRange(matches);
        // Tells how many rows have come in above the top one. If it stood at index 2 and is now at
        // 5, that is 3; if it moved up to 1, it is -1. A top match that is gone, or no row at all,
        // gives 0.
        m_Scroller.Reload(keepPosition: true, newBefore: place < 0 ? 0 : place - top!.Index);
    }

    private void OnResponseTradeBetting(int messageId, MatchBetResponse? response)
    {
        // The pick goes whether the bet was taken or refused; the tips, if there are any, tell the
        // player more.
        DropPick();
        if (!string.IsNullOrEmpty(response?.tips))
            Tell(response.tips);
    }

    /// <summary>Begins the tutorial if it is due; its first step fills the list with samples.</summary>
    private bool TryShowGuideView()
    {
        if (!UIMatchModule_Guide.CheckIfNeedShowGuide())
            return false;

        // A tutorial that was left half way begins anew: its later steps belong to the match page.
        var guide = UIMatchModule_Guide.CreateMathModuleGuide(rectTransform);
        guide.EndGuide();
        guide.BegingGuide(rectTransform!, null, this);
        StartCoroutine(PointAtFirstRow(guide));
        return true;
    }

    private IEnumerator PointAtFirstRow(UIMatchModule_Guide guide)
    {
        // The rows of the samples need a layout before one can be pointed at. If there is still
        // none, the coroutine ends without a target.
        yield return UIMatchModule_Guide.WaitForLayout(frames: 2);
        if (VisibleRows.FirstOrDefault() is not { } row)
            yield break;

        guide.SetFocusTarget(row.Rect, Vector2.Zero, 0, "");
        // Goes through the same handler as a real tap, which turns to the samples while the
        // tutorial is due.
        guide.OnTap(() => OnMatchListItemClick(row));
    }

    /// <summary>In the tutorial a row opens the sample match, without the server.</summary>
    private bool OnGuideDoClickMatchItemProcess(MatchModelResponce match)
    {
        if (!UIMatchModule_Guide.CheckIfNeedShowGuide())
            return false;

        // Set before the markets are saved, so that a market message for this id opens the match
        // page as after a real tap.
        mAskedMatchId = match.matchId;
        MatchTradeDataMgr.SetCurMatchID(match.matchId);
        UIMatchModule_Guide.Instance?.MoveNext();
        // Arguments are evaluated from left to right, so betLevels is filled by the first before
        // the third reads it.
        MatchTradeDataMgr.SaveMatchMarcketInfor(UIMatchListPage_Guide.GetFirstGuideMatchData(out var betLevels), match.matchId, betLevels);
        return true;
    }
}
