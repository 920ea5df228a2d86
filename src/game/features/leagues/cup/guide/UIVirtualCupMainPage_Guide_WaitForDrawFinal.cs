namespace Qel.Brenlo;

/// <summary>Points at the final while it is played.</summary>
public class UIVirtualCupMainPage_Guide_WaitForDrawFinal : UIVirtualCupGuideBaseStep;
