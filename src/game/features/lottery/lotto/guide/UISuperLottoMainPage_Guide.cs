namespace Qel.Brenlo;

/// <summary>Points at the last draw and the tables.</summary>
public class UISuperLottoMainPage_Guide() : UILotteryGuideStep("TopSelectImg", "BottomMenuBg");
