namespace Qel.Brenlo;

/// <summary>Points at the help, the tabs of the tables and a line's clear button.</summary>
public class UISuperLottoMainPage_Guide1() : UILotteryGuideStep("TopSelectImg", "BottomMenuBg", "BottomBg");
