namespace Qel.Brenlo;

/// <summary>The tutorial of the American football league.</summary>
public class UINFLModule_Guide() : UIRoomGuide<UINFLModule_Guide>(UINFLModuleGuideKey)
{
    private const string UINFLModuleGuideKey = "UINFLModeule_Guide";

    /// <summary>The match that it plays.</summary>
    public static PlayoffGuideScript Script => new(Round: 1, MatchSeconds: 5, WatchSeconds: 6.5f, BetTeamId: 4,
        new("@NFLNYG", "NYG", [5, 25, 35], 1, 2, 1),
        new("@NFLCHI", "CHI", [10, 15, 20, 40], 3, 4, 2, 1));

    /// <summary>Whether it is still to be played.</summary>
    public static bool CheckIfNeedShowGuide() => PlayerPrefsManager.Getbool(UINFLModuleGuideKey, true);

    /// <summary>The one object, made below the parent if there is none.</summary>
    public static UINFLModule_Guide CreateNFLModuleGuide(LayoutRect? parent) => Create("NFL Guide", parent);

    protected override UIGuideStep? CreateStep(int step, UIBasePage rootUIpage) => step switch
    {
        0 => Make<UINFLMainPage_Guide_BeginGuide>(rootUIpage),
        1 => Make<UINFLMainPage_Guide_WaitForDraw>(rootUIpage),
        2 => Make<UINFLMainPage_Guide_WinCoin>(rootUIpage),
        _ => null,
    };
}
