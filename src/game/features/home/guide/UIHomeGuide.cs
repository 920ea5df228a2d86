namespace Qel.Brenlo;

/// <summary>A tour that begins on the home page. A change of the page may break it off at any step.</summary>
public abstract class UIHomeGuide<T> : UIModuleGuide<T> where T : UIHomeGuide<T>, new()
{
    /// <summary>A step that has hidden with its page does not count.</summary>
    public override bool IsRunningGuide() => mCurStep is { mIsActivite: true };

    /// <summary>Begins with the first step, whatever an earlier run has left.</summary>
    protected UIGuideStep? BeginAnew(UIBasePage page, LayoutRect? focusTarget)
    {
        base.CompleteShowAllGuide();
        BegingGuide(page.rectTransform!, focusTarget, page);
        return mCurStep;
    }
}
