namespace Qel.Brenlo;

/// <summary>Points at the placed order.</summary>
public class UISuperPickMainPage_GuideComplete() : UILotteryGuideStep("SuccessArea")
{
    /// <summary>The order that it pretends was placed.</summary>
    public static LotyOrderResponse GetSuperPickGuideCompleteData() => new() { openTime = LotteryTimes.Now + DateTime_Ex.DaySecondCount };
}
