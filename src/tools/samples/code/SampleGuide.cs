/*
 * Leads through the named targets one at a time, each with a guide step that frames the target and
 * names it in a tip. OnStart finds the page and the visible targets, and Tour.Begin shows the
 * first and calls itself with the rest after a click, until none is left.
 */
using System.Numerics;
using Corvane;
using Corvane.UI;
using Engine;
using Qel.Brenlo;

namespace Game.Samples;

/// <summary>
/// Runs a tutorial over the current page, or over the reels when there is none: a step for each of its targets that shows.
/// </summary>
public sealed class SampleGuide : Component
{
    /// <summary>Names of nodes.</summary>
    [Stored] public List<string> Targets { get; set; } = [];

    protected override void OnStart()
    {
        // Without a current page the reels are opened, so that the guide has a page to stand on.
        var page = UIPageManager.CurUIBaseChangePage ?? UIPageManager.OpenChangePage<Reels>(nameof(Reels), "samples/Reels")!;
        // Only visible nodes below the nearest canvas count.
        var shown = Object.Above<Canvas>()!.Object.Below<LayoutRect>(withInactive: false).ToList();
        // A name that isn't found gives null, which OfType drops, so the tour skips it and keeps
        // the order of Targets.
        Tour.Begin(page, [.. Targets.Select(name => shown.Find(rect => rect.Name == name)).OfType<LayoutRect>()]);
    }

    private sealed class Reels : UIBaseChangePage;

    private sealed class Tour : UIModuleGuide<Tour>
    {
        /// <summary>
        /// Every target gets a tour of its own: three targets lead to calls with 3, 2, 1 and 0 of
        /// them, and the empty one marks the guide as complete.
        /// </summary>
        public static void Begin(UIBasePage page, LayoutRect[] targets)
        {
            var tour = Create("Sample Guide", page.rectTransform);
            if (targets.Length == 0)
            {
                tour.CompleteShowAllGuide();
                return;
            }
            tour.BegingGuide(page.rectTransform!, null, page);
            tour.SetFocusTarget(targets[0], new Vector2(16), 0, "");
            tour.mCurStep!.SetClickCallbackDelay(0.2f, () =>
            {
                tour.MoveNext();
                Begin(page, targets[1..]);
            });
        }

        protected override UIGuideStep? CreateStep(int step, UIBasePage rootUIpage) =>
            Make<Step>("GuideStep", "samples/GuideStep", rootUIpage);
    }

    private sealed class Step : UIGuideStep
    {
        [Element] private LayoutRect m_Frame = null!;
        [Element] private Text m_Tips = null!;

        /// <summary>The tip stands on that side of the frame which has more room.</summary>
        public override void SetFocusTarget(LayoutRect? focusTarget, int focusIndex)
        {
            // The base call comes first because the frame is measured right after it.
            base.SetFocusTarget(focusTarget, focusIndex);
            var frame = m_Frame.GetCanvasRect(mCanvas);
            m_Tips.Value = $"This is {focusTarget?.Name}";
            // A frame from 100 to 200 has its centre above zero, so the tip goes below it, to 20;
            // one from -200 to -100 gets its tip at -20.
            m_Tips.Rect.SetAnchorPosY(frame.Center.Y > 0 ? frame.Y - 80 : frame.Top + 80);
        }

        protected override LayoutRect? FrameOf(int focusIndex) => m_Frame;
    }
}
