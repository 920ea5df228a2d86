/*
 * Drives a guide of two steps over a page and a window, and checks who gets the touches, where the
 * holes lie and how the steps follow each other. The constructor opens the page, the bar above it
 * and the tour; a test then calls Begin, which shows the current step, and mostly works through
 * the mask or through Tap. The private classes at the end are the smallest page, window, tour and
 * step that the guide can run with. Clicks that get through to the button are counted in mClicks,
 * so a count of zero shows that the guide held them back.
 */
using System.Numerics;
using SkiaSharp;

namespace Game.Tests.UI;

public class GuideTests : PageWorld
{
    private readonly UIBaseChangePage mPage;
    private readonly Button mButton;
    private readonly Tour mTour;
    private int mClicks;

    /// <summary>A page with a window above it, in which a button stands that the tutorial points at.</summary>
    public GuideTests()
    {
        mPage = UIPageManager.OpenChangePage<Page>("P", "Test/Page")!;
        var bar = ShowBar();
        mButton = bar.transform!.Find("Close")!.Get<Button>()!;
        // With both anchors in the middle, SizeDelta is the whole size, 150 by 100, which the hole
        // test relies on for its half sizes of 75 and 50.
        mButton.Rect.AnchorMin = mButton.Rect.AnchorMax = new Vector2(0.5f);
        mButton.Rect.SizeDelta = new Vector2(150, 100);
        mButton.Rect.Position = new Vector2(-200, 500);
        mButton.Clicked += () => mClicks++;
        mTour = Tour.Get(mPage.transform!.Rect);
    }

    private static Window ShowBar() => UIPageManager.ShowPopWindow<Window>(NameDefine.UIHeadInforPopupName, "Test/Window")!;

    private static Vector2 On(LayoutRect target) => Camera.Main!.ToScreen(target.WorldPosition);

    /// <summary>
    /// The frame between press and release lets the game see both, and the one after lets the click
    /// take effect before the caller asserts.
    /// </summary>
    private void Tap(LayoutRect target)
    {
        Input.Press(On(target));
        Frames();
        Input.Release();
        Frames();
    }

    /// <summary>
    /// The first two numbers are the centre and the last two are half the width and height, all as
    /// fractions of the camera's view.
    /// </summary>
    private Vector4 Hole(int index = 0) => mTour.mSuperHighLightMask!.mAllHightLightRects[index].mScreenSpaceCenterAndSize;

    private void Begin() => mTour.BegingGuide(mPage.transform!.Rect, mButton.Rect, mPage);

    [Fact]
    public void A_step_lies_above_everything_and_takes_all_touches()
    {
        Begin();
        mTour.SetFocusTarget(mButton.Rect, new Vector2(20), 0, "");
        var goneOn = 0;
        // The first tap comes within the delay and reaches neither the button nor the callback;
        // the second, after six more frames, calls back once.
        mTour.mCurStep!.SetClickCallbackDelay(0.2f, () => goneOn++);
        Tap(mButton.Rect);
        Assert.Equal((0, 0), (mClicks, goneOn));
        Frames(6);
        Tap(mButton.Rect);
        Assert.Equal((0, 1), (mClicks, goneOn));

        var prompt = UIPageManager.ShowPopWindow<Window>("prompt", "Test/Window")!;
        var answers = 0;
        prompt.transform!.Find("Close")!.Get<Button>()!.Clicked += () => answers++;
        Tap(prompt.transform.Rect);
        // A prompt opened during the guide lies above it: its button answers, and the step's count
        // stays at 1.
        Assert.Equal((1, 1), (answers, goneOn));

        mTour.CompleteShowAllGuide();
        Frames();
        // The prompt must lose its TopLayer with the end of the guide. It is hidden before the
        // last tap, as it would otherwise cover the button.
        Assert.Null(prompt.transform.Get<TopLayer>());
        UIPageManager.HidePopwindow(prompt);
        Tap(mButton.Rect);
        Assert.Equal(1, mClicks);
    }

    [Fact]
    public void The_top_bar_stays_below_when_a_page_shows_it_again()
    {
        Begin();
        var goneOn = 0;
        mTour.mSuperHighLightMask!.OnItemClickEvent = () => goneOn++;
        // Showing the bar again under the same name must not lift it over the mask, so the tap
        // still goes to the mask and not to the button.
        ShowBar();
        Tap(mButton.Rect);
        Assert.Equal((0, 1), (mClicks, goneOn));
    }

    /// <summary>
    /// The cases are a plain screen, a low one with a shrunken button, and a tall one whose camera
    /// uses only nine tenths of the height.
    /// </summary>
    [Theory]
    [InlineData(1334, 1, 1)]
    [InlineData(900, 1, 0.8f)]
    [InlineData(1650, 0.9f, 1)]
    public void Holes_and_frames_stay_on_their_targets_at_every_shape(float height, float viewport, float scale)
    {
        Begin();
        mTour.SetFocusTarget(mButton.Rect, new Vector2(20, 0), 0, "");
        Frames();
        // Shape, position and scale change after the focus was set, so the hole and the frame have
        // to follow their target by themselves.
        Screen.Size = new Vector2(750, height);
        Camera.Main!.Viewport = new Area(0, 0, 1, viewport);
        mButton.Rect.Position = new Vector2(100, -200);
        mButton.Rect.Scale = new Vector2(scale);
        Frames();

        var view = new Vector2(750, height * viewport);
        // The button is 100 right of and 200 below the middle, hence 375 + 100 = 475. The padding
        // of 20 adds 10 to each side and isn't scaled: at 0.8 the half width is 75 * 0.8 + 10 =
        // 70.
        Assert.Equal(new Vector4(475 / view.X, 0.5f - 200 / view.Y, (75 * scale + 10) / view.X, 50 * scale / view.Y), Hole(),
            static (a, b) => Vector4.Distance(a, b) < 0.0001f);
        var frame = mTour.mCurStep!.transform!.Find("Frame")!.Rect;
        // The frame takes the button's scaled size without the padding, unlike the hole.
        Assert.Equal([mButton.Rect.WorldPosition, mButton.Rect.Size * scale], [frame.WorldPosition, frame.Size],
            static (a, b) => Vector2.Distance(a, b) < 0.01f);

        // Just inside and outside of each side of the hole, and the corners of the view.
        var middle = On(mButton.Rect);
        var half = new Vector2(75 * scale + 10, 50 * scale);
        Vector2[] sides = [new(1, 0), new(-1, 0), new(0, 1), new(0, -1)];
        using var picture = Picture();
        // Screen heights count from the bottom and bitmap rows from the top, so the height is
        // turned over.
        bool IsDark(Vector2 at) => picture.GetPixel((int)at.X, (int)(height - at.Y)).Red < 128;
        // Each side is a unit vector that picks one axis of the half size. At scale 1 the points
        // lie 83 and 87 from the middle across, and 48 and 52 upwards.
        Assert.All(sides, side =>
            Assert.Equal((false, true),
                (IsDark(middle + side * (half - new Vector2(2))), IsDark(middle + side * (half + new Vector2(2))))));
        Assert.True(IsDark(new(2)) && IsDark(view - new Vector2(2)));
        Camera.Main.Viewport = new Area(0, 0, 1, 1);
    }

    /// <summary>The screen with a white page below the mask.</summary>
    private SKBitmap Picture()
    {
        // Black over white gives the test a clear threshold for dark. The caller owns the bitmap
        // and must dispose it.
        mPage.transform!.Add<Image>();
        mTour.mSuperHighLightMask!.Color = Color.Black;
        var picture = new SKBitmap((int)Screen.Size.X, (int)Screen.Size.Y);
        using var canvas = new SKCanvas(picture);
        new Renderer().Draw(canvas, picture.Width, picture.Height);
        return picture;
    }

    [Fact]
    public void A_step_that_was_hidden_with_its_page_shows_afresh()
    {
        Begin();
        var step = mTour.mCurStep!;
        mTour.SetFocusTarget(mButton.Rect, default, 0, "");
        mPage.HidePage();
        mPage.ShowPage();
        Begin();
        mTour.SetFocusTarget(mButton.Rect, default, 0, "");
        // Hiding without an argument keeps the step, so the same object comes back active. The
        // single rectangle shows that the hole of the first showing did not stay beside the new
        // one.
        Assert.Equal((step, true, true), (mTour.mCurStep, step.mIsActivite, UIGuideManager.IsGuiding()));
        Assert.Single(step.mSuperHighLightMask.mAllRectAreaInfor);

        // Its page may take a step away itself, long before the end.
        step.HidePage(true);
        Frames();
        mTour.CompleteShowAllGuide();
        Assert.False(UIGuideManager.IsGuiding());
        Assert.Empty(Errors);
    }

    [Fact]
    public void There_are_four_holes_of_a_kind_each_at_a_place_of_its_own()
    {
        Begin();
        var mask = mTour.mSuperHighLightMask!;
        // Targets of 50 stand 60 apart. Four of them get both a rectangle and a circle, which
        // shows that the limit of four counts for each kind alone.
        var targets = Enumerable.Range(0, 5).Select(i =>
        {
            var target = new SceneObject($"{i}", mPage.transform).Rect;
            target.SizeDelta = new Vector2(50);
            target.Position = new Vector2(0, i * 60);
            return target;
        }).ToArray();
        foreach (var target in targets[..4])
        {
            mask.AddRectHighLightArea(target, false, default);
            mask.AddCircleHighLightArea(target, true, default);
        }
        Assert.Empty(Errors);
        Assert.True(mask.mIsContainInterctableArea);

        // The fifth of either kind is refused. Removing the refused target does nothing and
        // reports nothing, and adding a known target again is an error even with another padding,
        // so exactly these calls fill the first three errors.
        mask.AddRectHighLightArea(targets[4], false, default);
        mask.AddCircleHighLightArea(targets[4], false, default);
        mask.RemoveRectHighLightArea(targets[4]);
        mask.RemoveRectHighLightArea(targets[0]);
        mask.AddRectHighLightArea(targets[1], false, new Vector2(30));
        Assert.Equal(["AddRectHighLightArea Fail,Max Support 4 Rect Area", "AddCircleHighLightArea Fail,Max Support 4 Circle Area"],
            Errors[..2]);
        Assert.StartsWith("AddHighLightArea Fail,Already Exit", Errors[2]);
        // Removal takes effect only with UpdateHighLightArea: the array keeps its 4 entries until
        // then, and the material's count follows to 3.
        Assert.Equal(4, mask.mAllRectAreaInfor.Length);
        mask.UpdateHighLightArea();
        Assert.Equal((3, 4), (mask.mAllRectAreaInfor.Length, mask.mAllCircleAreaInfor.Length));
        Assert.Equal(3, mask.Material!.Values["RectAreaCount"].X);
    }

    [Fact]
    public void A_tour_counts_its_steps_and_goes_on_where_it_was_left()
    {
        List<int> moves = [], done = [];
        mTour.OnMoveNextAct = moves.Add;
        mTour.mOnMoveNextGuideStepAct = done.Add;
        Begin();
        var first = mTour.mCurStep!;
        // MoveNext closes the step, but the next one appears only with another Begin, and is a new
        // object.
        mTour.MoveNext();
        Assert.False(first.mIsActivite);
        Begin();
        Assert.Equal((1, true, true), (mTour.mCurStep!.mCurStep, mTour.mIsShowGuide, mTour.IsRunningGuide()));
        Assert.NotSame(first, mTour.mCurStep);

        mTour.MoveNext();
        Begin();
        // Step 2 has no entry in CreateStep, so Begin reports one error that ends in the step's
        // number, and the tour no longer runs.
        Assert.Equal("没有处理的引导2", Assert.Single(Errors));
        Assert.False(mTour.IsRunningGuide());
        mTour.CompleteShowAllGuide();
        // Each pair is the step moved to and the step just done. Completing the tour also sets it
        // back, so the next Begin shows step 0.
        Assert.Equal([(1, 0), (2, 1)], moves.Zip(done));
        Assert.Empty(mPage.mAllContainWidgets);
        Begin();
        Assert.Equal(0, mTour.mCurStep!.mCurStep);

        mPage.HidePage(true);
        Frames();
        Assert.Null(Tour.Instance);
    }

    /// <summary>
    /// Sharing depends on bit 3 of GoBit. The button shows and calls ShareText only when it is set,
    /// while the reward is paid once on confirming in both cases.
    /// </summary>
    [Theory]
    [InlineData(0L, false)]
    [InlineData(1L << 3, true)]
    public void The_reward_window_shares_outside_review_and_pays_when_confirmed(long goBit, bool shares)
    {
        CommonDataMgr.GoBit = goBit;
        var paid = 0;
        var window = UIPageManager.ShowPopWindow<UIGuideCompleteRewardPopwindow>(NameDefine.UIGuideCompleteRewardPopwindowName,
            PathDefine.UIGuideCompleteRewardPopwindowPath, beforeVisibleAct: window => window.ShowCompleteGuideView(() => paid++, 1000))!;
        Frames(20);
        Assert.Equal(shares, window.GetComponentByName<Button>("onShare")!.Object.Active);
        if (shares)
            Tap(window.GetComponentByName<Button>("onShare")!.Rect);
        Assert.Equal(shares, Calls.Exists(static call => call.StartsWith("ShareText")));
        Tap(window.GetComponentByName<Button>("onConfirm")!.Rect);
        Frames(20);
        Assert.Equal((1, false), (paid, window.mIsActivite));
        // GoBit is static and would carry over into later tests.
        CommonDataMgr.GoBit = 0;
    }

    private sealed class Page : UIBaseChangePage;

    private sealed class Window : UIBasePopWindow;

    private sealed class Tour : UIModuleGuide<Tour>
    {
        public static Tour Get(LayoutRect parent) => Create("Tour", parent);

        /// <summary>
        /// Steps 0 and 1 exist; null tells the tour that there is nothing to show for a number.
        /// </summary>
        protected override UIGuideStep? CreateStep(int step, UIBasePage rootUIpage) =>
            step < 2 ? Make<Step>("Step", "Test/Step", rootUIpage) : null;
    }

    private sealed class Step : UIGuideStep
    {
        protected override LayoutRect? FrameOf(int focusIndex) => transform!.Find("Frame")!.Rect;
    }
}
