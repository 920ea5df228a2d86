namespace Qel.Brenlo;

/// <summary>One past winner of the cup.</summary>
public class UIVirtualCuoHistoryItem() : UILeagueHistoryItem(redLeague: null);
