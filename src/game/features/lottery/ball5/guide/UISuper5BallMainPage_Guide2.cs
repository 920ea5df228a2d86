namespace Qel.Brenlo;

/// <summary>Points at the clear button and the number of draws.</summary>
public class UISuper5BallMainPage_Guide2() : UILotteryGuideStep("TopSelectImg", "BottomMenuBg");
