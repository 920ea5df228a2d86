namespace Qel.Brenlo;

/// <summary>One past champion of the basketball league.</summary>
public class UINBAHistoryItem() : UILeagueHistoryItem(redLeague: SimulateLeagueId.BallWest);
