/*
 * Works out how long a match plays and where its goals fall on a line of 120 minutes. InitShowView
 * first settles whether there is extra time, because Seconds, Length and the share of each goal
 * rest on it, and sets the balls back to none. CreateGoalIcon then adds one ball per goal, with
 * mShownGoals counting those of both teams.
 */
namespace Qel.Brenlo;

/// <summary>Plays a football match and drops a ball on the line for each goal. The last quarter of the line is extra time.</summary>
public class UIVirtualCupMatchSliderItem : UILeagueSliderItem
{
    private const int ExtraTime = 2;
    private const float RegularMinutes = 90, AllMinutes = 120, MinutesASecond = 10;
    private const float DropFrom = 36, DropTo = 16;

    [Element("HomeTeamLogo2")] private NetImage m_netImgHomeTeamLogo2 = null!;
    [Element("AwayTeamLogo2")] private NetImage m_netImgAwayTeamLogo2 = null!;
    [Element("TimeLineContainer")] private LayoutRect m_rtfTimeLineContainer = null!;
    [Element("footballParent")] private SceneObject m_rtfFootballParent = null!;

    private bool mIsOvertime;
    private int mShownGoals;

    /// <summary>
    /// Ten match minutes pass in a second: 9 seconds for 90 minutes, 12 for 120.
    /// </summary>
    protected override float Seconds => Minutes / MinutesASecond;

    protected override float Length => Minutes / AllMinutes;

    private float Minutes => mIsOvertime ? AllMinutes : RegularMinutes;

    protected override void InitShowView(LeagueTeamModel home, LeagueTeamModel guest, SliderScoreColor color)
    {
        mIsOvertime = home.scoreType == ExtraTime || guest.scoreType == ExtraTime;
        m_netImgHomeTeamLogo2.SetSpriteFromUrl(home.logo, null, true, SpritePathDefine.DefaultHomeLogoSpritePath);
        m_netImgAwayTeamLogo2.SetSpriteFromUrl(guest.logo, null, true, SpritePathDefine.DefaultAwayLogoSpritePath);
        mShownGoals = 0;
        ShowBalls();
    }

    protected override IEnumerable<SoreState> ScoresOf(LeagueTeamModel team) =>
        team.scoreTimeLine.Select((minute, index) => new SoreState(minute / Minutes, 1, index));

    protected override void CreateGoalIcon(SoreState score, bool isHome, int total)
    {
        // Counted before ShowBalls, so that the child for the new ball is there to be picked
        // below.
        mShownGoals++;
        ShowBalls();
        var ball = m_rtfFootballParent.Children[mShownGoals - 1].Rect;
        var side = isHome ? 1 : -1;
        var drop = Object.Get<AnimationCureTool>()!.GetAnimaitonCureInforByIndex(0)!;
        // Share is measured against the minutes played, so Length turns it into a share of the
        // whole line: minute 45 of 90 is 0.5 * 0.75 = 0.375, the same as 45 / 120. Home balls move
        // from 36 to 16, guest balls from -36 to -16.
        ball.Position = new(m_rtfTimeLineContainer.Size.X * score.Share * Length, side * DropFrom);
        ball.MoveYTo(side * DropTo, drop.mDuration).By(drop.mAnimationCurve!);
    }

    private void ShowBalls() =>
        UIDynamicListHelper.GetMatchUIItems(m_rtfFootballParent, mShownGoals, PathDefine.UIVirtualCupGoalIconPath);
}
