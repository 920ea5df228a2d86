/*
 * Supplies the tutorial's preference key and its four steps, in the order in which the page's
 * coroutine goes through them. CreateStep returns null for any other step number.
 */
namespace Qel.Brenlo;

/// <summary>The tutorial of Super Lotto.</summary>
public class UISuperLottoModule_Guide : UILotteryGuide<UISuperLottoModule_Guide>, ILotteryGuide
{
    /// <summary>
    /// Spelled as it is stored. Another spelling would find no saved value, and the tutorial would
    /// run again for players who have finished it.
    /// </summary>
    private const string UISuperLottoModuleGuideKey = "UISuperLottoModeule_Guide";

    public static string Preference => UISuperLottoModuleGuideKey;

    public static UISuperLottoModule_Guide CreateSuperLottoModuleGuide(LayoutRect? parent) => Create("SuperLotto Guide", parent);

    protected override UIGuideStep? CreateStep(int step, UIBasePage rootUIpage) => step switch
    {
        0 => Make<UISuperLottoMainPage_Guide>(rootUIpage),
        1 => Make<UISuperLottoMainPage_Guide1>(rootUIpage),
        2 => Make<UISuperLottoMainPage_Guide2>(rootUIpage),
        3 => Make<UISuperLottoMainPage_Guide3>(rootUIpage),
        _ => null,
    };
}
