namespace Qel.Brenlo;

/// <summary>
/// The tutorial of a game that is played in a room. It is played once on a device: its preference says whether it is still to come.
/// </summary>
public abstract class UIRoomGuide<T>(string preference) : UIModuleGuide<T> where T : UIRoomGuide<T>, new()
{
    public override bool IgnoresScreenshots => false;

    public override bool IsRunningGuide() => mIsShowGuide && base.IsRunningGuide();

    public override void CompleteShowAllGuide()
    {
        base.CompleteShowAllGuide();
        PlayerPrefsManager.SetBool(preference, false);
    }
}
