namespace Qel.Protocol;

/// <summary>A round of a league or of the cup, whichever record has brought it.</summary>
public interface ILeagueRound
{
    long issue { get; }
    int round { get; }
    int fullTime { get; }
    int goingTime { get; }
    long sendTime { get; }
    string? title { get; }
    string? issueText { get; }
    List<int> betLevels { get; }

    /// <summary>Whether the matches are being played; before that, bets are taken.</summary>
    bool IsRunning { get; }

    /// <summary>Opponents stand side by side, the home team first.</summary>
    IReadOnlyList<LeagueTeamModel> Teams { get; }
}
