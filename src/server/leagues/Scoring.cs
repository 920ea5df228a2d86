namespace Server.Leagues;

/// <summary>How one team has scored in a match, in the form that the app plays.</summary>
/// <param name="TimeLine">The times of its scores; in baseball its runs in each inning.</param>
/// <param name="Points">Beside each time, what was scored; empty where the time line says it all.</param>
internal sealed record Scoring(List<int> TimeLine, List<int> Points, int Total, bool IsExtraTime = false);
