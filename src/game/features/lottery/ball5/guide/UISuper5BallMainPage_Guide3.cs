namespace Qel.Brenlo;

/// <summary>Points at the button that plays and the multiplier.</summary>
public class UISuper5BallMainPage_Guide3() : UILotteryGuideStep("TopSelectImg", "BottomMenuBg");
