/*
 * Supplies UILeaguePage with the cup's cards, stake buttons, seats, texts and banners, and plays
 * the tutorial. The base class calls the overrides with the round, seats or win to show. While
 * Data.IsGuidePending holds, PlayGuide puts scripted rounds into Data.SaveEntry, the method that
 * also takes the rounds from the socket, so both are drawn by the same code. The player's own
 * seat, mPlayerItem, is redrawn from the round view, the settlement and two messages.
 */
using System.Collections;

namespace Qel.Brenlo;

/// <summary>The simulated football cup. All rounds have the same cards, and the player sits at the table himself.</summary>
public class UIVirtualCupMainPage : UILeaguePage
{
    [Element] private Text m_virtualCupTitle = null!;
    [Element] private LayoutRect m_TradingContainer = null!;
    [Element] private SceneObject m_otherPlayerParent = null!;
    [Element] private SceneObject m_PlayerParent = null!;
    [Element] private Text m_selfWonText = null!;

    private UIVirtualCupPlayerItem mPlayerItem = null!;
    private UIVirtualCupResultWidget? mResultWidget;

    public UIVirtualCupMainPage() : base(VirtualCupDataMgr.Instance) => mIsPageBlockAnyWherePopWindow = true;

    protected override LeagueSocketClient Client => VirtualCupSocketClient.Instance;

    protected override float WinSeconds => 2;

    protected override int HurrySeconds => 3;

    /// <summary>
    /// Has to run before a round is drawn or a message comes in, because mPlayerItem is used
    /// without a null check. The own seat is a list of one, of which the first item is kept.
    /// </summary>
    protected override void GetUIComponentReference() =>
        mPlayerItem = m_PlayerParent.Items<UIVirtualCupPlayerItem>(1, PathDefine.UIVirtualCupPlayerItemPath)[0];

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        GetGameObjectByName("onRule").Active = !UIEntryConfig.DisableVirtualCupSwitch();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen(UIEventUsage.Notify_AccountReflush, _ => mPlayerItem.ShowAccount());
        Listen(UIEventUsage.ResponseVipReflush, _ => mPlayerItem.IntialedAndShowPlayerView());
    }

    protected override void OnAfterVisible()
    {
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.VirtualCup_EntryMain);
        base.OnAfterVisible();
        // No page advert is requested while the tutorial is still to be played.
        if (!Data.IsGuidePending)
            WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UIVirtualCupMainPage, false);
    }

    /// <summary>
    /// A pending tutorial refuses the back menu before the base class is even asked.
    /// </summary>
    protected override bool CheckIfCanBackMenuClose() => !Data.IsGuidePending && base.CheckIfCanBackMenuClose();

    protected override void OnRuleClick() => AdvertGate.AfterDraw(AdvertHomeLocation.SimulateCupRule, static () =>
    {
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.VirtualCup_ShowRuler);
        UIPageManager.ShowPopWindow<UIVirtualCupRulePopWindow>();
    });

    protected override void OnHistoryClick() => AdvertGate.AfterDraw(AdvertHomeLocation.SimulateCupHistory, static () =>
    {
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.VirtualCup_ShowHistory);
        UIVirtualCupHistoryPopWindow.GetHistoryPopWindow();
    });

    protected override void ShowDefaultView(ILeagueRound? round)
    {
        m_virtualCupTitle.Value = round?.title ?? "";
        m_selfWonText.Object.Active = false;
        mPlayerItem.IntialedAndShowPlayerView();
        // Takes away the banner of a settled final when a round is drawn afresh. The field is null
        // until the first final has been settled.
        if (mResultWidget is { mIsActivite: true })
            mResultWidget.HidePage();
    }

    protected override IReadOnlyList<UILeagueMatchItem> CreateMatchItems(ILeagueRound? round, int count)
    {
        var cards = m_TradingContainer.Object.Items<UIVirtualCupMatchItem>(count, PathDefine.UIVirtualCupMatchItemPath);
        // A null round is allowed only with a count of 0, when there is no card for the lambda to
        // run on; with a card, round! would throw.
        cards.ForEach(card => card.ShowStage(round!.round));
        return cards;
    }

    protected override IReadOnlyList<UINFLBetItem> CreateBettingItems(SceneObject parent, int count) =>
        parent.Items<UIVirtualCupBetItem>(count, PathDefine.UIVirtualCupBetItemPath);

    /// <summary>
    /// Matches by amount, so a bet whose amount no button offers gives null.
    /// </summary>
    protected override UINFLBetItem? BettingItemOf(LeagueBetModel bet) =>
        BettingItems.FirstOrDefault(item => item.mBettingAmount == bet.betAmount);

    protected override IReadOnlyList<UINFLOtherPlayerItem> ShowSeats(IReadOnlyList<ResponseVirtualCupPlayerModel?> players)
    {
        // Makes an item for empty seats too, and ShowItemView gets null for those. With one VIP
        // and nobody else, the data manager's list has five entries, four of them null.
        var seats = m_otherPlayerParent.Items<UIVirtualCupOtherPlayerItem>(players.Count, PathDefine.UIVirtualCupOtherPlayerItemPath);
        foreach (var (seat, player) in seats.Zip(players))
            seat.ShowItemView(player);
        return seats;
    }

    /// <summary>
    /// 5 gives "5s"; 0 and a negative rest such as -3 both give "0 s", so the countdown never shows
    /// a minus.
    /// </summary>
    protected override string CountdownText(long seconds) => seconds > 0 ? $"{seconds}s" : "0 s";

    protected override void ShowBeginTip(ILeagueRound round) => ShowTip(round.round switch
    {
        1 => "@VirtualCupGameStart1",
        2 => "@virtualCupGroup2",
        _ => "@virtualCupGroup3",
    });

    protected override void ShowEndTip() => ShowTip("@VirtualCupGameStart2");

    protected override void ShowSettlement(int winAmount)
    {
        // The final alone brings the result banner. It is kept for ShowDefaultView to hide and for
        // the last step of the tutorial to point at.
        if (Data.mCurModel?.round == FinalRound)
            mResultWidget = ShowBanner<UIVirtualCupResultWidget>();
        // Without a win the text is set to "+0" but stays hidden.
        m_selfWonText.Object.Active = winAmount > 0;
        m_selfWonText.Value = $"+{winAmount}";
        mPlayerItem.ShowAccount();
    }

    protected override UIGuideBase CreateGuide() => UIVirtualCupModule_Guide.CreateVirtualCupModuleGuide(rectTransform);

    protected override IEnumerator PlayGuide(RoomTour tour)
    {
        Data.SaveEntry(VirtualCupGuideScript.GetGuideVirtualCupData1());
        // Leaves a frame between saving the round and reading its cards, since the next steps
        // point at their rects.
        yield return null;
        tour.Show(Cards[1].GetGuideRectransForBet());
        tour.Point(BettingItems[0].GuideTarget, 1);
        yield return GuideBet(tour, VirtualCupGuideScript.GuideBetAmount, 0, VirtualCupGuideScript.GetGuideRunningView);

        tour.Show(Cards[1].Rect);
        yield return tour.Tap();
        tour.Next();

        Data.SaveEntry(VirtualCupGuideScript.GetGuideBetAgainData());
        yield return null;
        tour.Show(BettingItems[1].GuideTarget);
        yield return tour.Tap();
        // Selects the second button before GuideBet books with level 1; the level passed there and
        // the selected button have to agree.
        OnGuideSwitchBetLevel(1);
        tour.Next();

        tour.Show(Cards[0].GetGuideRectransForBet());
        yield return GuideBet(tour, VirtualCupGuideScript.FinalBetAmount, 1, VirtualCupGuideScript.GetGuideFinalView);

        // ShowSettlement sets this field in the final round only, so the round from
        // GetGuideFinalView has to be the final. GuideBet has waited for IsSettled before this
        // line is reached.
        tour.Show(mResultWidget!.GetVirtuaCupResultRect());
        yield return tour.Tap();
    }

    /// <summary>A tap books the bet; the next step shows the matches until all are over.</summary>
    private IEnumerator GuideBet(RoomTour tour, int amount, int level, Func<ILeagueRound> running)
    {
        yield return tour.Tap();
        OnTryGuideBetTeam(VirtualCupGuideScript.BetTeamId, amount, level);
        tour.Next();
        yield return tour.Pause(1.5f);
        // The scripted round is fetched only after the tap and the pause. It replaces the whole
        // round, so the amounts held from here on are those of the script.
        Data.SaveEntry(running());
        tour.Show(m_TradingContainer);
        // Looks once a frame; a scripted round that never settles would hold the tutorial here.
        while (!IsSettled)
            yield return null;
        yield return Wait.Seconds(0.2f);
        tour.Next();
    }

    private void OnGuideSwitchBetLevel(int index) => SelectBettingItem(BettingItems[index]);

    private void ShowTip(string key) => ShowBanner<UIVirtualCupStatusTipWidget>().ShowTipView(Say(key));
}
