namespace Qel.Brenlo;

/// <summary>One past champion of the American football league.</summary>
public class UINFLHistoryItem() : UILeagueHistoryItem(redLeague: SimulateLeagueId.BallEast);
