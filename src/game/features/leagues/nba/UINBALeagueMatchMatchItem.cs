namespace Qel.Brenlo;

/// <summary>A match of the second round of the basketball league.</summary>
public class UINBALeagueMatchMatchItem() : UINBABaseMatchItem(spread: new(0.4f, 0.1f));
