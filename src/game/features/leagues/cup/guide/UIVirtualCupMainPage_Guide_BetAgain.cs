namespace Qel.Brenlo;

/// <summary>Asks for the bet on the final.</summary>
public class UIVirtualCupMainPage_Guide_BetAgain : UIVirtualCupGuideBaseStep;
