namespace Qel.Brenlo;

/// <summary>A match of the first round of the basketball league.</summary>
public class UINBARegionalMatchItem() : UINBABaseMatchItem(spread: new(0.7f, 0.1f));
