using Corvane;

namespace Qel.Brenlo;

/// <summary>The tutorial of a league or the cup. It is played once on a device: its preference says whether it is still to come.</summary>
public abstract class UILeagueGuide<T>(string preference) : UIModuleGuide<T> where T : UILeagueGuide<T>, new()
{
    public override bool IgnoresScreenshots => false;

    public override bool IsRunningGuide() => mIsShowGuide && base.IsRunningGuide();

    public override void CompleteShowAllGuide()
    {
        base.CompleteShowAllGuide();
        PlayerPrefsManager.SetBool(preference, false);
    }
}
