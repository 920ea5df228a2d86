namespace Qel.Protocol;

/// <summary>A team of a simulated league or cup.</summary>
public abstract class LeagueTeamModel
{
    public string? name { get; set; }
    public string? logo { get; set; } // URL, or the code of a built-in picture
    public int id { get; set; }
    public List<int> scoreTimeLine { get; set; } = []; // when the team scores; runs of each inning in baseball
    public int scoreType { get; set; } // 2 = the game went into extra time
    public double odds { get; set; }
    public long amount { get; set; } // coins bet on it by all players
    public long myAmount { get; set; } // the user's part of them
}
