namespace Qel.Brenlo;

/// <summary>Points at the last draw, the play types and the hot and cold numbers.</summary>
public class UISuper5BallMainPage_Guide() : UILotteryGuideStep("TopSelectImg", "BottomMenuBg", "BottomTipsBg");
