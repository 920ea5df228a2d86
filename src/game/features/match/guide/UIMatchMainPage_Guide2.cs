namespace Qel.Brenlo;

/// <summary>The step that shows the bet panel.</summary>
public class UIMatchMainPage_Guide2() : UIMatchGuideBaseStep(("SelectBetSure", "Tips1"));
