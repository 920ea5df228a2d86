namespace Qel.Brenlo;

/// <summary>Plays a basketball match, quarter by quarter.</summary>
public class UINBAMatchSliderItem() : UIScoreBoardSliderItem(SpritePathDefine.NBATeamLogoSpritePath)
{
    /// <summary>Where on the line each quarter ends.</summary>
    private static readonly float[] mMinutes = [0.1f, 0.4f, 0.7f, 1];

    private (int Index, int Points) mHomeQuarter, mGuestQuarter;

    protected override float Seconds => 7;

    protected override void InitShowView(LeagueTeamModel home, LeagueTeamModel guest, SliderScoreColor color)
    {
        base.InitShowView(home, guest, color);
        mHomeQuarter = mGuestQuarter = default;
    }

    protected override IEnumerable<SoreState> ScoresOf(LeagueTeamModel team) => TimedScores(team, 7000);

    /// <summary>The first score at or after the end of a quarter is the last one that counts for it.</summary>
    protected override void CreateGoalIcon(SoreState score, bool isHome, int total)
    {
        ref var quarter = ref isHome ? ref mHomeQuarter : ref mGuestQuarter;
        ShowPeriod(isHome, quarter.Index, quarter.Points += score.Points);
        if (quarter.Index < mMinutes.Length - 1 && score.Share >= mMinutes[quarter.Index])
            quarter = (quarter.Index + 1, 0);
        if (total != 0)
            ShowTotal(isHome, total);
    }
}
