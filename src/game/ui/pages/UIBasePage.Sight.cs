using System.Collections;

namespace Corvane.UI;

/// <summary>What goes by itself goes only once the player has seen it.</summary>
public abstract partial class UIBasePage
{
    /// <summary>Whether neither a window nor a screen of the phone, such as a video, lies in front.</summary>
    internal virtual bool IsInSight =>
        !UIPageManager.IsShowingPopWindowAbove(this as UIBasePopWindow, UIPageManager.Overlays) && !IsCoveredByPhone;

    private static bool IsCoveredByPhone =>
        Pointer.HitAll(Screen.Size / 2) is [var front, ..] && !front.IsWithin(UIPageManager.mUIPopWindow.Parent!);

    /// <summary>Waits until it was before the player's eyes for so many seconds, or has gone.</summary>
    internal IEnumerator BeSeen(float seconds)
    {
        for (var left = seconds; left > 0 && mIsActivite; left -= IsInSight ? Clock.Delta : 0)
            yield return null;
    }
}
