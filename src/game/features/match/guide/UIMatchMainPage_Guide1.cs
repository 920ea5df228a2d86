namespace Qel.Brenlo;

/// <summary>The step in which an option is picked.</summary>
public class UIMatchMainPage_Guide1() : UIMatchGuideBaseStep(("SelectBetItem", "Tips1"));
