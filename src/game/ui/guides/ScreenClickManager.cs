namespace Corvane.UI;

/// <summary>Runs what waits for a touch anywhere on the screen.</summary>
public sealed class ScreenClickManager : Single<ScreenClickManager>, IUpdateTick
{
    public void UpdateTick(float currentTime) { }
}
