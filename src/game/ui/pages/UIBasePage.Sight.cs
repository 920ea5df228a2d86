using System.Collections;
using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>What goes by itself goes only once the player has seen it.</summary>
public abstract partial class UIBasePage
{
    /// <summary>
    /// Whether neither another window nor a screen of the phone, such as a video, lies in front. What has gone waits for nobody.
    /// </summary>
    internal bool IsInSight => !mIsActivite
        || (!UIPageManager.IsShowingPopWindowAbove(Window, UIPageManager.Overlays) && !UIPageManager.IsCoveredByPhone);

    /// <summary>The window that it is or stands in; none on a page.</summary>
    protected virtual UIBasePopWindow? Window => null;

    /// <summary>Waits until it was before the player's eyes for so many seconds.</summary>
    internal IEnumerator BeSeen(float seconds)
    {
        for (var left = seconds; left > 0; left -= IsInSight ? Clock.Delta : 0)
            yield return null;
    }
}
