namespace Qel.Brenlo;

/// <summary>Points at the placed order.</summary>
public class UISuperLottoMainPage_Guide3() : UILotteryGuideStep("BottomMenuBg");
