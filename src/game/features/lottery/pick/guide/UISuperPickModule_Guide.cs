/*
 * Supplies the tutorial's key, sample issue and steps, while UISuperPickMainPage.Guide sets the
 * pace. The sample's times are counted from the moment it is read, with the draw five hours ahead.
 */
namespace Qel.Brenlo;

/// <summary>The tutorial of Super Pick.</summary>
public class UISuperPickModule_Guide : UILotteryGuide<UISuperPickModule_Guide>, ILotteryGuide
{
    /// <summary>
    /// Keep the spelling: a preference saved under this key would not be found under another.
    /// </summary>
    private const string UISuperPickModuleGuideKey = "UISuperPickModeule_Guide";

    public static string Preference => UISuperPickModuleGuideKey;

    /// <summary>The issue that the page shows meanwhile.</summary>
    public static LotyIssueResponse SampleIssue => new()
    {
        prevOpenCode = "1,2,3",
        prevOpenTime = (int)(LotteryTimes.Now - DateTime_Ex.DaySecondCount),
        openTime = LotteryTimes.Now + 5 * 3600,
        pickJackpots = [20000, 10000, 6000],
        jackpot = 20000,
        multipleList = [2, 5, 10, 50],
        linePrice = 100,
        maxMultiple = 100,
    };

    public static UISuperPickModule_Guide CreateSuperPickModuleGuide(LayoutRect? parent) => Create("Super Pick  Guide", parent);

    /// <summary>
    /// The numbers follow the order in which the page's Guide runs its steps; any number past 3
    /// gives null.
    /// </summary>
    protected override UIGuideStep? CreateStep(int step, UIBasePage rootUIpage) => step switch
    {
        0 => Make<UISuperPickMainPage_Guide1>(rootUIpage),
        1 => Make<UISuperPickMainPage_Guide2>(rootUIpage),
        2 => Make<UISuperPickMainPage_Guide3>(rootUIpage),
        3 => Make<UISuperPickMainPage_GuideComplete>(rootUIpage),
        _ => null,
    };
}
