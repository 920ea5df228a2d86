namespace Qel.Brenlo;

/// <summary>The final of the baseball league.</summary>
public class UIMLBChampionshipMatchMatchItem() : UIMLBBaseMatchItem(spread: new(0.08f, 0.7f));
