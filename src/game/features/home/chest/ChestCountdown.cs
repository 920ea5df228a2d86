using Corvane;
using Corvane.Localization;
using Engine;

namespace Qel.Brenlo;

/// <summary>The time until a chest opens for free. When it is over, the state of the chests is asked for.</summary>
internal sealed class ChestCountdown(Text label)
{
    private int mTimerHashCode;

    /// <summary>Counts down to a time in UTC seconds; false if that has come already.</summary>
    public bool Start(long freeAt)
    {
        Stop();
        var seconds = freeAt - DateTime_Ex.UtcNowToTimestamp_Second();
        Write(seconds);
        if (seconds >= 1)
            mTimerHashCode = TimeTickUtility.S_Instance.RegisterCountDownTimer(1, seconds, OnTick);
        return seconds >= 1;
    }

    public void Stop() => TimeTickUtility.S_Instance.UnRegisterTimer_Delay(mTimerHashCode);

    private void OnTick(float seconds, int timer)
    {
        Write((long)seconds);
        if (seconds <= 0)
            TreasureBoxModuleManager.RequestGetLuckDrawInfo(false);
    }

    /// <summary>Whole days are not shown.</summary>
    private void Write(long seconds)
    {
        var left = TimeSpan.FromSeconds(seconds);
        var time = seconds < 1 ? "" : $"{(left.Hours > 0 ? $"{left.Hours:D2}:" : "")}{left.Minutes:D2}:{left.Seconds:D2} ";
        label.Value = $"{time}{LocalizationManager.GetLocalizationByKey("@freeTxt")} X1";
    }
}
