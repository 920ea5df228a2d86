namespace Qel.Brenlo;

/// <summary>Points at the help, the balls and the lucky dip.</summary>
public class UISuper5BallMainPage_Guide1() : UILotteryGuideStep("TopSelectImg", "BottomMenuBg", "BottomTipsBg");
