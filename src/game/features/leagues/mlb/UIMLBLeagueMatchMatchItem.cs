namespace Qel.Brenlo;

/// <summary>A match of the second round of the baseball league.</summary>
public class UIMLBLeagueMatchMatchItem() : UIMLBBaseMatchItem(spread: new(0.7f, 0.1f));
