/*
 * Shows a short message that folds itself away. ShowSicboWinView sets the text and restarts the
 * coroutine Unfold, so a second message gets its full time instead of being hidden by the timer of
 * the first.
 */
using System.Collections;
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>A band across the table that unfolds for a moment. A touch puts it away, and bets nothing on the fields below.</summary>
public class UISicboPromTextPopWindow : UIBasePopWindow
{
    private const float S_FoldSeconds = 0.3f;

    private static readonly Vector2 S_Folded = new(1, 0.001f);

    [Element] private Text m_TipContent = null!;
    [Element] private LayoutRect m_Content = null!;

    public static UISicboPromTextPopWindow? GetTextPopWindow() => UIPageManager.ShowPopWindow<UISicboPromTextPopWindow>();

    public void ShowSicboWinView(string message)
    {
        m_TipContent.Value = message;
        StopAllCoroutine();
        StartCoroutine(Unfold());
    }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_Content.Object.Get<Button>()!.Clicked += () => UIPageManager.HidePopwindow(this);
    }

    private IEnumerator Unfold()
    {
        // Stopping the coroutine does not stop a scaling it has begun, which would work against
        // the new one.
        Tween.KillAll(m_Content.Object);
        m_Content.Scale = S_Folded;
        m_Content.ScaleTo(Vector2.One, S_FoldSeconds);
        // Counts from the start of the unfolding: 0.3 + 1.5 = 1.8 seconds, of which the band
        // stands open for 1.5.
        yield return Wait.Seconds(S_FoldSeconds + 1.5f);
        m_Content.ScaleTo(S_Folded, S_FoldSeconds);
        yield return Wait.Seconds(S_FoldSeconds);
        UIPageManager.HidePopwindow(this);
    }
}
