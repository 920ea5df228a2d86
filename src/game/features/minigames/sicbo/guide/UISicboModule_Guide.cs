/*
 * Supplies the steps of the tutorial and remembers under one key whether it is still due.
 * UISicboMainPage creates it and walks through it; finishing it leads on to
 * MissionMuduleManager.BeginnerGuide.
 */
namespace Qel.Brenlo;

/// <summary>The tutorial of sic bo.</summary>
public class UISicboModule_Guide() : UIRoomGuide<UISicboModule_Guide>(UISicboModuleGuideKey)
{
    /// <summary>
    /// Part of the player's saved preferences: with another spelling, players who have finished the
    /// tutorial would be shown it again.
    /// </summary>
    private const string UISicboModuleGuideKey = "UISicboModeule_Guide";

    /// <summary>
    /// In the order of the stops in UISicboMainPage.ShowSicboGuide: six groups of targets, then the
    /// cup. A stop added there needs an entry at the same place here, since CreateStep returns null
    /// past the end.
    /// </summary>
    private static readonly (string Name, string Path)[] S_Steps =
    [
        (NameDefine.UISicboMainPage_Guide_BeginGuideName, PathDefine.UISicboMainPage_Guide_BeginGuidePath),
        (NameDefine.UISicboMainPage_Guide1Name, PathDefine.UISicboMainPage_Guide1Path),
        (NameDefine.UISicboMainPage_Guide2Name, PathDefine.UISicboMainPage_Guide2Path),
        (NameDefine.UISicboMainPage_Guide3Name, PathDefine.UISicboMainPage_Guide3Path),
        (NameDefine.UISicboMainPage_Guide4Name, PathDefine.UISicboMainPage_Guide4Path),
        (NameDefine.UISicboMainPage_Guide5Name, PathDefine.UISicboMainPage_Guide5Path),
        (NameDefine.UISicboMainPage_Guide6Name, PathDefine.UISicboMainPage_Guide6Path),
    ];

    /// <summary>Whether it is still to be played.</summary>
    public static bool CheckIfNeedShowGuide() => PlayerPrefsManager.Getbool(UISicboModuleGuideKey, true);

    /// <summary>The one object, made below the parent if there is none.</summary>
    public static UISicboModule_Guide CreateSicboModuleGuide(LayoutRect? parent) => Create("Sicbo Guide", parent);

    public override void CompleteShowAllGuide()
    {
        base.CompleteShowAllGuide();
        MissionMuduleManager.BeginnerGuide();
    }

    protected override UIGuideStep? CreateStep(int step, UIBasePage rootUIpage) =>
        step < S_Steps.Length ? Make<UISicboGuideBaseStep>(S_Steps[step].Name, S_Steps[step].Path, rootUIpage) : null;
}
