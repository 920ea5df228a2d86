namespace Qel.Brenlo;

/// <summary>A match of the first round of the American football league.</summary>
public class UINFLRegionalMatchItem() : UINFLBaseMatchItem(spread: new(0.4f, 0.1f));
