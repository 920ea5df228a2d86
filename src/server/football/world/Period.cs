namespace Server.Football;

/// <summary>A stage of a match, which lasts from this second after the kick-off until the next one begins.</summary>
internal sealed record Period(int At, MatchStage Stage)
{
    /// <summary>Whether the clock runs in it.</summary>
    public bool IsPlayed => Stage is MatchStage.RegularTimeFirstHalf or MatchStage.RegularTimeSecondHalf
        or MatchStage.OverTimeFirstHalf or MatchStage.OverTimeSecondHalf;
}
