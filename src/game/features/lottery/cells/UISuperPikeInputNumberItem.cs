namespace Qel.Brenlo;

/// <summary>A digit of a Super Pick line.</summary>
public class UISuperPikeInputNumberItem : UILotteryInputCell;
