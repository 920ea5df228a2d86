namespace Qel.Brenlo;

/// <summary>A match of the second round of the American football league.</summary>
public class UINFLLeagueMatchMatchItem() : UINFLBaseMatchItem(spread: new(0.4f, 0.1f));
