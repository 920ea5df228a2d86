using System.Collections;
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>
/// The card of one match. It takes taps and chips while bets are open, then has its slider play the match, and shows the winner.
/// </summary>
/// <param name="resultSeconds">From the end of the match until its winner is shown.</param>
public abstract class UILeagueMatchItem(LeagueDataMgr league, string sliderPath, float resultSeconds) : Component
{
    private const float ChipSeconds = 0.5f;

    private bool mIsStarted;

    /// <summary>The teams as the round's record has them.</summary>
    public LeagueTeamModel mHomeTeam { get; private set; } = null!;

    public LeagueTeamModel mGuestTeam { get; private set; } = null!;

    /// <summary>Whether it shows its winner.</summary>
    public bool mIsCompleteSettlement { get; private set; }

    /// <summary>Whether a tap on a team is a bet.</summary>
    public bool TakesBets { get; private set; }

    protected SliderScoreColor mBgColor { get; private set; }

    protected int HomeTeamID => mHomeTeam.id;

    protected int GuestTeamID => mGuestTeam.id;

    /// <summary>None before the card's first match.</summary>
    protected UILeagueSliderItem? Slider { get; private set; }

    protected abstract SceneObject SliderParent { get; }

    /// <summary>Shows a pair before its match.</summary>
    public void InitShowItemView(LeagueTeamModel homeTeam, LeagueTeamModel guestTeam, SliderScoreColor color)
    {
        StopRoutines();
        mHomeTeam = homeTeam;
        mGuestTeam = guestTeam;
        mBgColor = color;
        mIsStarted = false;
        mIsCompleteSettlement = false;
        TakesBets = league.mCurModel is { IsRunning: false };
        Slider?.Object.Active = false;
        RecycleAllItems();
        ShowWaitingView();
        ShowAmountView();
        LayChips();
    }

    /// <summary>The clock has run out.</summary>
    public void CloseBets()
    {
        TakesBets = false;
        ShowAmountView();
    }

    /// <summary>Shows the stakes anew if the bet is on one of its teams, and says whether it is.</summary>
    public bool TryUpdateMatchTeamBetView(LeagueBetModel playerBetModel)
    {
        if (playerBetModel.teamId != HomeTeamID && playerBetModel.teamId != GuestTeamID)
            return false;
        ReadTeams();
        ShowAmountView();
        return true;
    }

    /// <summary>The guest's half of the card, for the tutorial.</summary>
    public abstract LayoutRect GetGuideRectransForBet();

    /// <summary>A chip flies from a place in the world onto the team of the bet, in front of all that lies in the top parent.</summary>
    public abstract void BeginDoChipsAnimation(LeagueBetModel bet, Vector2 startPos, bool isSelfOperate, SceneObject topParent);

    /// <summary>The chip of a player whose seat throws none lies on the team of the bet.</summary>
    public virtual void LayChip(LeagueBetModel bet) { }

    /// <summary>Plays the match from where the room is in it. A match is played once, however often the room tells of it.</summary>
    public void ShowMatchRunningView()
    {
        if (mIsStarted || league.mCurModel is not { } round)
            return;
        if (!ReadTeams())
        {
            ApplicationManager.LogDebugError("The round has no match of the teams {0} and {1}", HomeTeamID, GuestTeamID);
            return;
        }
        mIsStarted = true;
        CloseBets();
        ItemRuningView();
        Slider ??= ResourcesManagerUtility.InstantiateAssetSync(sliderPath, SliderParent)!.Get<UILeagueSliderItem>()!;
        Slider.Object.Active = true;
        var played = round.goingTime <= 0 ? 0 : round.fullTime <= 0 ? 1 : Math.Min(1, (float)round.goingTime / round.fullTime);
        Slider.ShowMatchRunningView(mHomeTeam, mGuestTeam, played, mBgColor, UpdateScoreView, OnCompeteShowGoalAnimation);
    }

    /// <summary>Names, crests and odds, and nothing of an earlier match.</summary>
    protected abstract void ShowWaitingView();

    /// <summary>What lies on both teams.</summary>
    protected abstract void ShowAmountView();

    /// <summary>The look of a match that is being played.</summary>
    protected abstract void ItemRuningView();

    protected abstract void UpdateScoreView(int home, int guest);

    protected abstract void ShowWinView(bool isHomeWin);

    /// <summary>Puts chips where stakes lie already, for a player who comes in during the bets.</summary>
    protected virtual void LayChips() { }

    /// <summary>Takes all chips away.</summary>
    protected abstract void RecycleAllItems();

    /// <summary>Lets a chip fly, with the sound of a bet.</summary>
    protected static Tween Fly(LayoutRect chip, Vector2 startPos, Vector2 endPos)
    {
        AudioManager.S_Instance.PlayNormalAudioSync(AudioPathDefine.CommonPlaceOrderPath, 0.5f, isforceReplay: true);
        chip.WorldPosition = startPos;
        return chip.MoveWorldTo(endPos, ChipSeconds);
    }

    protected void OnHomeMatchClick() => EventTrigger.TriggerMessage((int)league.Messages.SelectMatch, mHomeTeam);

    protected void OnGuestMatchClick() => EventTrigger.TriggerMessage((int)league.Messages.SelectMatch, mGuestTeam);

    protected override void OnCreated() => ElementAttribute.Bind(this);

    protected override void OnDeactivated() => RecycleAllItems();

    /// <summary>Every record of the round brings its teams anew.</summary>
    private bool ReadTeams()
    {
        if (league.GetTeamModel(HomeTeamID) is not { } home || league.GetTeamModel(GuestTeamID) is not { } guest)
            return false;
        mHomeTeam = home;
        mGuestTeam = guest;
        return true;
    }

    private void OnCompeteShowGoalAnimation(int home, int guest) => StartRoutine(DelayShowWinView(home > guest));

    /// <summary>
    /// The card knows its match, so the winner shows even if the line was lost meanwhile; in real time, as the room will not wait.
    /// </summary>
    private IEnumerator DelayShowWinView(bool isHomeWin)
    {
        for (var due = Clock.RealTime + resultSeconds; Clock.RealTime < due;)
            yield return null;
        mIsCompleteSettlement = true;
        ShowWinView(isHomeWin);
        EventTrigger.TriggerMessage((int)league.Messages.Settlement);
    }
}
