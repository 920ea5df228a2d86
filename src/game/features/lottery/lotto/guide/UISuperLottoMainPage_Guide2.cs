namespace Qel.Brenlo;

/// <summary>Points at the multiplier and the button that plays.</summary>
public class UISuperLottoMainPage_Guide2() : UILotteryGuideStep("TopSelectImg", "BottomMenuBg");
