/*
 * Fills in what the base league page leaves open: the cards of a round, the stake buttons, the
 * seats and a scripted tutorial. CreateMatchItems picks container and card template by the round's
 * number and remembers the container in mShownContainer, which the tutorial frames later. The chip
 * of a bet starts from the button that BettingItemOf finds or from a seat that ShowSeats has
 * returned. PlayGuide drives these same views by saving two scripted rounds into Data, first one
 * that takes bets, then one that is running.
 */
using System.Collections;

namespace Qel.Brenlo;

/// <summary>
/// The page of one of the three leagues: each round has cards of its own kind, the VIPs sit apart, and a banner crowns the champion.
/// </summary>
/// <param name="cardPaths">The templates of the cards, round by round.</param>
public abstract class UIPlayoffPage(LeagueDataMgr data, params string[] cardPaths) : UILeaguePage(data)
{
    [Element] private SceneObject m_RegionalContainer = null!;
    [Element] private SceneObject m_LeagueContainer = null!;
    [Element] private SceneObject m_ChampionshipTradingContainer = null!;
    [Element("VIPOtherPlayerParent ")] private SceneObject m_VIPOtherPlayerParent = null!;
    [Element] private SceneObject m_otherPlayerParent = null!;
    [Element] private Text m_Text = null!;
    [Element] private Button m_Share = null!;

    /// <summary>
    /// The container of the round laid out last; null before the first, and when the round has
    /// none.
    /// </summary>
    private SceneObject? mShownContainer;

    protected override float WinSeconds => 1;

    protected override int HurrySeconds => 5;

    /// <summary>The round that the tutorial plays.</summary>
    protected abstract PlayoffGuideScript GuideScript { get; }

    /// <summary>Shows the league's banner of the champion.</summary>
    protected abstract UIPlayoffChampionBanner ShowChampionBanner();

    /// <summary>Where the cards of a round stand.</summary>
    protected virtual SceneObject? ContainerOf(int round) => round switch
    {
        1 => m_RegionalContainer,
        2 => m_LeagueContainer,
        FinalRound => m_ChampionshipTradingContainer,
        _ => null,
    };

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_Share.Clicked += AccountModuleManager.ShareInvitation;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<bool, string?, string?>(Data.Messages.Champion, OnResponseShowChampionshopView);
    }

    protected override void ShowDefaultView(ILeagueRound? round) => m_Text.Value = round?.issueText ?? "";

    protected override IReadOnlyList<UILeagueMatchItem> CreateMatchItems(ILeagueRound? round, int count)
    {
        var container = round is null ? null : ContainerOf(round.round);
        // A refresh of the same round leaves its container active. Only a change hides the old
        // one, so that the cards of two rounds don't stand together.
        if (container != mShownContainer)
            mShownContainer?.Active = false;
        mShownContainer = container;
        if (container is null)
            return [];

        container.Active = true;
        // Rounds count from 1 and templates from 0, so round 2 takes cardPaths[1]. A derived page
        // must pass a path for each round that has a container. Max matters only if an override of
        // ContainerOf gives a container to a round below 1, which then gets the first template.
        UIDynamicListHelper.GetMatchUIItems(container, count, cardPaths[Math.Max(1, round!.round) - 1]);
        return [.. container.Below<UILeagueMatchItem>().Take(count)];
    }

    protected override IReadOnlyList<UINFLBetItem> CreateBettingItems(SceneObject parent, int count) =>
        parent.Items<UINFLBetItem>(count, PathDefine.UIVirtualCupBetItemPath);

    /// <summary>
    /// Levels count from 1, as SelectBettingItem stores mBetLevel + 1: level 3 is the button at
    /// index 2. A level without a button gives null, and ShowBet then lets no chip fly.
    /// </summary>
    protected override UINFLBetItem? BettingItemOf(LeagueBetModel bet) => BettingItems.ElementAtOrDefault(bet.betLevel - 1);

    protected override IReadOnlyList<UINFLOtherPlayerItem> ShowSeats(IReadOnlyList<ResponseVirtualCupPlayerModel?> players)
    {
        var vips = m_VIPOtherPlayerParent.Items<UINFLOtherPlayerItem>(LeagueDataMgr.VipSeats, PathDefine.UINFLOtherPlayerItemPath);
        // The list is split by position: its first VipSeats entries are the VIPs. Before players
        // are known the caller passes just that many nulls, which leaves none for this stand.
        var others = m_otherPlayerParent.Items<UINFLOtherPlayerItem>(players.Count - vips.Count, PathDefine.UINFLOtherPlayerItemPath);
        foreach (var (seat, player) in vips.Concat(others).Zip(players))
            seat.ShowItemView(player);

        // Their stand is mirrored so that it fills from the right, and each seat is turned back.
        others.ForEach(static seat => seat.Rect.Scale = new(-1, 1));
        // The VIP seats are left out, so a VIP's bet finds no seat to start from and ShowBet has
        // the card lay the chip instead.
        return others;
    }

    protected override IEnumerator PlayGuide(RoomTour tour)
    {
        var script = GuideScript;
        Data.SaveEntry(script.GetGuideVirtualCupData1());
        yield return null;
        // Cards[0] and BettingItems[0] throw if the saved round has not been laid out by now,
        // hence the frame in between.
        var card = (UIPlayoffMatchItem)Cards[0];
        tour.Show(card.GetGuideRectransForBet());
        tour.Point(BettingItems[0].GuideTarget, 1);
        yield return tour.Tap();
        OnTryGuideBetTeam(script.BetTeamId, PlayoffGuideScript.GuideBetAmount, 0);
        tour.Next();
        yield return DelayShowWaitForDrawGuideView(tour, script);
        yield return DelayShowMatchWinGuideView(tour, script, card);
    }

    /// <summary>The name of a round, from the keys of all three; empty without one.</summary>
    protected static string TitleOf(ILeagueRound? round, params string[] keys) =>
        keys.ElementAtOrDefault((round?.round ?? 0) - 1) is { } key ? Say(key) : "";

    /// <summary>Opens the rules that have come, or says why they have not.</summary>
    protected static Action<HttpErrorResponse?, RuleResponseModel?> ShowingRules(Action<RuleResponseModel?> show) => (error, rules) =>
    {
        if (error is null)
            show(rules);
        else
            Tell(error.message);
    };

    private IEnumerator DelayShowWaitForDrawGuideView(RoomTour tour, PlayoffGuideScript script)
    {
        yield return tour.Pause(0);
        // This round has a goingTime of 0, so the card plays its match from the beginning.
        Data.SaveEntry(script.GetGuideRunningView());
        tour.Show(mShownContainer!.Rect);
    }

    private IEnumerator DelayShowMatchWinGuideView(RoomTour tour, PlayoffGuideScript script, UIPlayoffMatchItem card)
    {
        // WatchSeconds is only the least wait; the loop then holds the step until IsSettled, so
        // that the winner's panel is not framed too early.
        yield return Wait.Seconds(script.WatchSeconds);
        while (!IsSettled)
            yield return null;
        tour.Next();
        tour.Show(card.GetGuideWinPanelRect());
        yield return tour.Tap();
    }

    private void OnResponseShowChampionshopView(int messageId, bool isHomeWin, string? name, string? logo) =>
        ShowChampionBanner().InitView(isHomeWin, name, logo);
}
