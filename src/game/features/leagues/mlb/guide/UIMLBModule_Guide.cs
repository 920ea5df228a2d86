namespace Qel.Brenlo;

/// <summary>The tutorial of the baseball league.</summary>
public class UIMLBModule_Guide() : UIRoomGuide<UIMLBModule_Guide>(UIMLBModuleGuideKey)
{
    private const string UIMLBModuleGuideKey = "UIMLBModeule_Guide";

    /// <summary>The match that it plays.</summary>
    public static PlayoffGuideScript Script => new(Round: 1, MatchSeconds: 9, WatchSeconds: 9, BetTeamId: 2,
        new("@MLBOAK", "OAK", [0, 1, 2, 0, 0, 1, 2, 1, 1]),
        new("@MLBSTL", "STL", [0, 2, 2, 2, 3, 0, 0, 1, 2]));

    /// <summary>Whether it is still to be played.</summary>
    public static bool CheckIfNeedShowGuide() => PlayerPrefsManager.Getbool(UIMLBModuleGuideKey, true);

    /// <summary>The one object, made below the parent if there is none.</summary>
    public static UIMLBModule_Guide CreateMLBModuleGuide(LayoutRect? parent) => Create("MLB Guide", parent);

    protected override UIGuideStep? CreateStep(int step, UIBasePage rootUIpage) => step switch
    {
        0 => Make<UIMLBMainPage_Guide_BeginGuide>(rootUIpage),
        1 => Make<UIMLBMainPage_Guide_WaitForDraw>(rootUIpage),
        2 => Make<UIMLBMainPage_Guide_WinCoin>(rootUIpage),
        _ => null,
    };
}
