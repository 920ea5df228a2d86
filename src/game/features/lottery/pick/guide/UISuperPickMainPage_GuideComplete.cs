namespace Qel.Brenlo;

/// <summary>Points at the placed order.</summary>
public class UISuperPickMainPage_GuideComplete() : UILotteryGuideStep("SuccessArea");
