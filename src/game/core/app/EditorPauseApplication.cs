namespace Corvane;

/// <summary>Where developers may stop the app with a message; outside their tools it does nothing.</summary>
public sealed class EditorPauseApplication : Component
{
    public static EditorPauseApplication? Instance { get; private set; }

    public void Pause(string message) { }

    protected override void OnCreated()
    {
        Instance = this;
        Object.IsKept = true;
    }
}
