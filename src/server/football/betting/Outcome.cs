namespace Server.Football;

/// <summary>What becomes of a bet.</summary>
internal enum Outcome
{
    Lost,
    Won,
    Returned,
}
