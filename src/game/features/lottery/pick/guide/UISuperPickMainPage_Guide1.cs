namespace Qel.Brenlo;

/// <summary>Points at the last draw, the play types and the tables.</summary>
public class UISuperPickMainPage_Guide1() : UILotteryGuideStep("ViewHistoryArea", "SwitchMenuArea", "InputNumberArea");
