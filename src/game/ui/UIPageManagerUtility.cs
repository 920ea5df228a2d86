namespace Corvane.UI;

/// <summary>Forgets pages that were hidden for long.</summary>
public sealed class UIPageManagerUtility : Single<UIPageManagerUtility>, IUpdateTick
{
    public void UpdateTick(float currentTime) { }
}
