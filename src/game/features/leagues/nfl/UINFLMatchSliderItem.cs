namespace Qel.Brenlo;

/// <summary>Plays the sixty minutes of an American football match.</summary>
public class UINFLMatchSliderItem : UILeagueSliderItem
{
    protected override float Seconds => 6;

    protected override IEnumerable<SoreState> ScoresOf(LeagueTeamModel team) => TimedScores(team, 60);
}
