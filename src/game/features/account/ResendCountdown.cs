using Corvane;
using Corvane.Localization;
using Engine;

namespace Qel.Brenlo;

/// <summary>Keeps a button that sends a code or mail again switched off for some seconds, and counts them down on its label.</summary>
public sealed class ResendCountdown(Button button, Text label, Image? face = null)
{
    private int mTimerHashCode;

    /// <summary>Whether the label shows the bare seconds in place of "(59) Resend".</summary>
    public bool IsBare { get; init; }

    /// <summary>Begins anew.</summary>
    public void Start(int seconds)
    {
        Stop();
        mTimerHashCode = TimeTickUtility.S_Instance.RegisterCountDownTimer(1, seconds, OnTick);
        Show(seconds);
    }

    /// <summary>Ends it, and the button works again.</summary>
    public void Stop()
    {
        TimeTickUtility.S_Instance.UnRegisterTimer_Delay(mTimerHashCode);
        mTimerHashCode = 0;
        Show(0);
    }

    private void OnTick(float remaining, int hashCode)
    {
        if (hashCode == mTimerHashCode)
            Show((int)remaining);
    }

    private void Show(int time)
    {
        var resend = LocalizationManager.GetLocalizationByKey("@resend");
        label.Value = time <= 0 ? resend : IsBare ? $"{time}" : $"({time}){resend}";
        button.SetReady(time <= 0, face);
    }
}
