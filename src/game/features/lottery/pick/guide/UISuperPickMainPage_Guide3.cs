namespace Qel.Brenlo;

/// <summary>Points at the multiplier and the button that plays.</summary>
public class UISuperPickMainPage_Guide3() : UILotteryGuideStep("DuplicateArea", "PlayButtonArea");
