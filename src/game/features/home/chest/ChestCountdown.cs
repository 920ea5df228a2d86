namespace Qel.Brenlo;

/// <summary>The time until a chest opens for free. When it is over, the state of the chests is asked for.</summary>
internal sealed class ChestCountdown(Text label)
{
    private readonly Countdown mCountdown = new();

    /// <summary>Counts down to a time in UTC seconds; false if that has come already.</summary>
    public bool Start(long freeAt)
    {
        Stop();
        var seconds = freeAt - DateTime_Ex.UtcNowToTimestamp_Second();
        Write(TimeSpan.FromSeconds(seconds));
        if (seconds >= 1)
            mCountdown.Start(seconds, OnTick);
        return seconds >= 1;
    }

    public void Stop() => mCountdown.Stop();

    private void OnTick(TimeSpan left)
    {
        Write(left);
        if (left == TimeSpan.Zero)
            TreasureBoxModuleManager.RequestGetLuckDrawInfo(false);
    }

    /// <summary>Whole days are not shown.</summary>
    private void Write(TimeSpan left)
    {
        var time = left <= TimeSpan.Zero ? "" : $"{(left.Hours > 0 ? $"{left.Hours:D2}:" : "")}{left.Minutes:D2}:{left.Seconds:D2} ";
        label.Value = $"{time}{Say("@freeTxt")} X1";
    }
}
