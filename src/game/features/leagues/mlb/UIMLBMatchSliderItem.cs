using System.Numerics;

namespace Qel.Brenlo;

/// <summary>Plays the nine innings of a baseball match. A team's time line holds its runs in each.</summary>
public class UIMLBMatchSliderItem() : UIScoreBoardSliderItem(SpritePathDefine.MLBTeamLogoSpritePath)
{
    private const float LineLength = 80;

    /// <summary>Where on the line each inning is played.</summary>
    private static readonly int[] mMinutes = [3, 10, 20, 30, 38, 48, 58, 68, 78];

    protected override float Seconds => 8;

    protected override IEnumerable<SoreState> ScoresOf(LeagueTeamModel team) =>
        team.scoreTimeLine.Take(mMinutes.Length)
            .Select(static (runs, inning) => new SoreState(mMinutes[inning] / LineLength, runs, inning));

    protected override void CreateGoalIcon(SoreState score, bool isHome, int total)
    {
        ShowPeriod(isHome, score.Index, score.Points);
        if (score.Points == 0)
            return;
        foreach (var digit in ShowTotal(isHome, total))
        {
            digit.Rect.Scale = new(1, 0);
            digit.Rect.ScaleTo(Vector2.One, 0.5f);
        }
    }
}
