namespace Qel.Brenlo;

/// <summary>The last step: where the player finds his bets.</summary>
public class UIMatchMainPage_Guide_Complete() : UIMatchGuideBaseStep(("SelectBetItem", "Tips1"));
