namespace Qel.Brenlo;

/// <summary>A buyer's news on the strip of the draws.</summary>
public class UIOnePushChaseBarrageItem2 : UILanternMessageItem;
