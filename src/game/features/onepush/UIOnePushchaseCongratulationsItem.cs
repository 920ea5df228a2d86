namespace Qel.Brenlo;

/// <summary>A winner of a large prize on the strip of the draws.</summary>
public class UIOnePushchaseCongratulationsItem : UILanternMessageItem;
