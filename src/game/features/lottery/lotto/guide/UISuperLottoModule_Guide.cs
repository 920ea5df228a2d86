namespace Qel.Brenlo;

/// <summary>The tutorial of Super Lotto.</summary>
public class UISuperLottoModule_Guide : UILotteryGuide<UISuperLottoModule_Guide>, ILotteryGuide
{
    private const string UISuperLottoModuleGuideKey = "UISuperLottoModeule_Guide";

    public static string Preference => UISuperLottoModuleGuideKey;

    public static UISuperLottoModule_Guide CreateSuperLottoModuleGuide(LayoutRect? parent) => Create("SuperLotto Guide", parent);

    protected override UIGuideStep? CreateStep(int step, UIBasePage rootUIpage) => step switch
    {
        0 => Make<UISuperLottoMainPage_Guide>(NameDefine.UISuperLottoMainPage_GuideName, PathDefine.UISuperLottoMainPage_GuidePath, rootUIpage),
        1 => Make<UISuperLottoMainPage_Guide1>(NameDefine.UISuperLottoMainPage_Guide1Name, PathDefine.UISuperLottoMainPage_Guide1Path, rootUIpage),
        2 => Make<UISuperLottoMainPage_Guide2>(NameDefine.UISuperLottoMainPage_Guide2Name, PathDefine.UISuperLottoMainPage_Guide2Path, rootUIpage),
        3 => Make<UISuperLottoMainPage_Guide3>(NameDefine.UISuperLottoMainPage_Guide3Name, PathDefine.UISuperLottoMainPage_Guide3Path, rootUIpage),
        _ => null,
    };
}
