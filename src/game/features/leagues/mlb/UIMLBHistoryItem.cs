namespace Qel.Brenlo;

/// <summary>One past champion of the baseball league.</summary>
public class UIMLBHistoryItem() : UILeagueHistoryItem(redLeague: SimulateLeagueId.BallAL);
