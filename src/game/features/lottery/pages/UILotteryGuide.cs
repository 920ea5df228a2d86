using Corvane;

namespace Qel.Brenlo;

/// <summary>The tutorial of a lottery, which runs once. Its page tells the steps.</summary>
public abstract class UILotteryGuide<T>(string key) : UIModuleGuide<T> where T : UILotteryGuide<T>, new()
{
    public override void CompleteShowAllGuide()
    {
        base.CompleteShowAllGuide();
        PlayerPrefsManager.SetBool(key, false);
        MissionMuduleManager.BeginnerGuide();
    }

    /// <summary>A tutorial that is broken off leaves no step behind, and is still to come.</summary>
    public override void EndGuide()
    {
        if (IsRunningGuide())
            base.CompleteShowAllGuide();
        else
            base.EndGuide();
    }
}
