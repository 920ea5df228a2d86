namespace Qel.Brenlo;

/// <summary>The tutorial of a lottery, which runs once. Its page tells the steps.</summary>
public abstract class UILotteryGuide<T> : UIModuleGuide<T> where T : UILotteryGuide<T>, ILotteryGuide, new()
{
    /// <summary>Whether it is still to come, or runs.</summary>
    public static bool IsGuiding => CheckIfNeedShowGuide() || Instance?.IsRunningGuide() == true;

    public static bool CheckIfNeedShowGuide() => PlayerPrefsManager.Getbool(T.Preference, true);

    /// <summary>Whether it counts as done for the beginner's reward.</summary>
    public static bool IsCompleteGuide() => !CheckIfNeedShowGuide();

    public override void CompleteShowAllGuide()
    {
        base.CompleteShowAllGuide();
        PlayerPrefsManager.SetBool(T.Preference, false);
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
