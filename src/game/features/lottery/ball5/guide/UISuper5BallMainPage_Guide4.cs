namespace Qel.Brenlo;

/// <summary>Points at the placed order.</summary>
public class UISuper5BallMainPage_Guide4() : UILotteryGuideStep("BottomMenuBg");
