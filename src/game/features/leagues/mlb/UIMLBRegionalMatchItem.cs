namespace Qel.Brenlo;

/// <summary>A match of the first round of the baseball league.</summary>
public class UIMLBRegionalMatchItem() : UIMLBBaseMatchItem(spread: new(0.7f, 0.1f));
