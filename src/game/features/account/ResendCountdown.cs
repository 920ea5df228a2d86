namespace Qel.Brenlo;

/// <summary>Keeps a button that sends a code or mail again switched off for some seconds, and counts them down on its label.</summary>
public sealed class ResendCountdown(Button button, Text label, Image? face = null)
{
    private readonly Countdown mCountdown = new();

    /// <summary>Whether the label shows the bare seconds in place of "(59) Resend".</summary>
    public bool IsBare { get; init; }

    /// <summary>Begins anew.</summary>
    public void Start(int seconds)
    {
        mCountdown.Start(seconds, left => Show((int)left.TotalSeconds));
        Show(seconds);
    }

    /// <summary>Ends it, and the button works again.</summary>
    public void Stop()
    {
        mCountdown.Stop();
        Show(0);
    }

    private void Show(int time)
    {
        var resend = Say("@resend");
        label.Value = time <= 0 ? resend : IsBare ? $"{time}" : $"({time}){resend}";
        button.SetReady(time <= 0, face);
    }
}
