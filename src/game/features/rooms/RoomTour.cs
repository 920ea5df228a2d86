using System.Collections;
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>What the page of a room needs to tell its tutorial as one routine: show a step, point, wait for a tap, go on.</summary>
public sealed class RoomTour(UIGuideBase guide, UIBasePage page)
{
    /// <summary>A tap that was meant for the step before does not skip this one.</summary>
    private const float DeafSeconds = 0.2f;

    private bool mHoldsLoadingMask;

    /// <summary>Shows the next step, with its first frame and a hole around the target if there is one.</summary>
    public void Show(LayoutRect? target = null)
    {
        guide.BegingGuide(page.rectTransform!, null, page);
        if (target is not null)
            Point(target, 0);
    }

    /// <summary>Lays a further frame of the step on a target and cuts a hole for it; an index without a frame only cuts the hole.</summary>
    public void Point(LayoutRect target, int focusIndex) => guide.SetFocusTarget(target, Vector2.Zero, focusIndex, "");

    /// <summary>Waits for a tap anywhere.</summary>
    public IEnumerator Tap()
    {
        yield return Wait.Seconds(DeafSeconds);
        var isTapped = false;
        guide.mSuperHighLightMask!.OnItemClickEvent = () => isTapped = true;
        while (!isTapped)
            yield return null;
    }

    /// <summary>Takes the step away.</summary>
    public void Next() => guide.MoveNext();

    /// <summary>Keeps touches from the page between two steps.</summary>
    public IEnumerator Pause(float seconds)
    {
        UILoadingMaskPage.ShowMask(3);
        mHoldsLoadingMask = true;
        yield return Wait.Seconds(seconds);
        Release();
    }

    /// <summary>The last step is done, and the tutorial never comes again.</summary>
    public void Complete() => guide.CompleteShowAllGuide();

    /// <summary>The page hides before the end; the next visit begins at the first step.</summary>
    public void Abandon()
    {
        Release();
        guide.EndGuide();
    }

    private void Release()
    {
        if (mHoldsLoadingMask)
            UILoadingMaskPage.HideMask(false);
        mHoldsLoadingMask = false;
    }
}
