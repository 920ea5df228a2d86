/*
 * Flies the template's child icons in two stages: ShowFlay scatters the chosen ones around the
 * start point, then starts the FlyTo coroutine, which waits, moves them to the end point and hides
 * the widget. Both stages share ActiviChilds, which ShowFlay refills and FlyTo reads, so FlyTo
 * started alone moves whatever the last ShowFlay chose. StopFlay kills the sequences of both
 * stages and turns the icons off, before a new show and when the widget goes out of sight.
 */
using System.Collections;
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>Icons that spring up at one point of the screen and fly to another.</summary>
public abstract class UIFlayEffect : UIBaseWidget
{
    private const int S_FewestIcons = 5;

    /// <summary>Seconds of the springing up.</summary>
    private const float StartShowDuration = 0.3f;

    /// <summary>Seconds from one icon's start to the next.</summary>
    private const float S_StartInterval = 1 / 30f;

    [Element] private LayoutRect m_Content = null!;

    private readonly List<LayoutRect> ActiviChilds = new(S_FewestIcons);
    private Sequence? mShowEffectSequence;
    private Sequence? mHideEffectSequence;

    /// <summary>Points of the screen; a percent of 0 shows the fewest icons, 1 all that the template has.</summary>
    protected void ShowFlay(float percent, Vector2 startPos, Vector2 endPos, float extraDelay)
    {
        ShowPage();
        StopFlay();
        var icons = m_Content.Object.Children;
        // With 20 icons in the template a percent of 0.5 gives 5 + (int)(15 * 0.5) = 12. The clamp
        // treats a percent of 3 as 1.
        var count = S_FewestIcons + (int)((icons.Count - S_FewestIcons) * Math.Clamp(percent, 0, 1));
        ActiviChilds.Clear();
        ActiviChilds.AddRange(icons.Take(count).Select(static icon => icon.Rect));

        mShowEffectSequence = new Sequence();
        foreach (var icon in ActiviChilds)
        {
            icon.Object.Active = true;
            icon.LocalPosition = Vector2.Zero;
            icon.Scale = new(0.5f);
            mShowEffectSequence.Join(icon.MoveLocalTo(new(Chance.Between(-30, 30), Chance.Between(-30, 30)), StartShowDuration));
            mShowEffectSequence.Join(icon.ScaleTo(new(1.2f), StartShowDuration));
        }
        m_Content.LocalPosition = ToLocal(startPos, m_Content.Object.Parent!.Rect);
        // The added second outlasts the 0.3 seconds of springing up, so the icons have come to
        // rest before they leave.
        StartCoroutine(FlyTo(endPos, extraDelay + 1));
    }

    protected override void OnBeforeInVisible()
    {
        StopFlay();
        base.OnBeforeInVisible();
    }

    protected IEnumerator FlyTo(Vector2 endPos, float delay)
    {
        yield return Wait.Seconds(delay);
        // Converted into the space of m_Content, because the icons are its children and their
        // LocalPosition is measured there.
        var end = ToLocal(endPos, m_Content);
        mHideEffectSequence = new Sequence();
        for (var index = 0; index < ActiviChilds.Count; index++)
        {
            var icon = ActiviChilds[index];
            // The squared distance counts: 15 units give 225 / 800 = 0.28 seconds, and from about
            // 22 units on the limit of 0.6 holds.
            var duration = Math.Clamp((end - icon.LocalPosition).LengthSquared() / 800, 0.2f, 0.6f);
            // The icon at index 3 sets off 3 / 30 = 0.1 seconds after the first, which draws the
            // icons out into a line.
            mHideEffectSequence.Join(icon.MoveLocalTo(end, duration).After(index * S_StartInterval));
            mHideEffectSequence.Join(icon.ScaleTo(new(0.9f), duration).After(index * S_StartInterval));
        }
        mHideEffectSequence.OnDone(() => HidePage());
    }

    private void StopFlay()
    {
        mShowEffectSequence?.Kill();
        mHideEffectSequence?.Kill();
        foreach (var icon in m_Content.Object.Children)
            icon.Active = false;
    }

    /// <summary>
    /// Without a canvas above the target, a camera on it or a successful conversion the result is
    /// the zero point, so the effect still runs.
    /// </summary>
    private static Vector2 ToLocal(Vector2 screen, LayoutRect target) =>
        target.Object.Above<Canvas>()?.Camera is { } camera && camera.ToLocal(screen, target, out var local) ? local : Vector2.Zero;
}
