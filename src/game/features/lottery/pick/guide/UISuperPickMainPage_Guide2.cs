namespace Qel.Brenlo;

/// <summary>Points at the help, the tabs of the tables and a line's clear button.</summary>
public class UISuperPickMainPage_Guide2() : UILotteryGuideStep("GetHelpArea", "SwitchLinesArea", "CleaNumberArea");
