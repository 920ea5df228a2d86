namespace Qel.Brenlo;

/// <summary>A player's news on the strip above the tasks.</summary>
public class UITaskBrocastLayoutItem : UILanternMessageItem;
