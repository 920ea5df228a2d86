namespace Qel.Brenlo;

/// <summary>The tutorial of the basketball league.</summary>
public class UINBAModule_Guide() : UIRoomGuide<UINBAModule_Guide>(UINBAModuleGuideKey)
{
    /// <summary>The tutorial's round has a number, and a place on the page, of its own.</summary>
    public const int GuideRound = -1;

    /// <summary>The preference that says whether it is still to come.</summary>
    public const string UINBAModuleGuideKey = "UINBAModeule_Guide12";

    private static readonly int[] Times =
    [
        117, 300, 500, 800, 1000, 1300, 1600, 1900, 2200, 2400,
        2600, 2800, 3000, 3300, 3600, 3900, 4500, 4900, 5400, 5800,
    ];

    /// <summary>The match that it plays.</summary>
    public static PlayoffGuideScript Script => new(GuideRound, MatchSeconds: 9, WatchSeconds: 8, BetTeamId: 4,
        new("@NBABOS", "BOS", Times, 1, 1, 2, 3, 1, 1, 2, 1, 1, 2, 1, 1, 1, 2, 1, 1, 1, 1, 1, 1),
        new("@NBALAL", "LAL", Times, 2, 2, 2, 3, 2, 1, 1, 1, 1, 2, 1, 2, 2, 2, 1, 1, 2, 2, 2, 3));

    /// <summary>Whether it is still to be played.</summary>
    public static bool CheckIfNeedShowGuide() => PlayerPrefsManager.Getbool(UINBAModuleGuideKey, true);

    /// <summary>The one object, made below the parent if there is none.</summary>
    public static UINBAModule_Guide CreateNBAModuleGuide(LayoutRect? parent) => Create("NBA Guide", parent);

    protected override UIGuideStep? CreateStep(int step, UIBasePage rootUIpage) => step switch
    {
        0 => Make<UINBAMainPage_Guide_BeginGuide>(rootUIpage),
        1 => Make<UINBAMainPage_Guide_WaitForDraw>(rootUIpage),
        2 => Make<UINBAMainPage_Guide_WinCoin>(rootUIpage),
        _ => null,
    };
}
