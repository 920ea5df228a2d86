/*
 * Builds small scenes and judges the renderer by single pixels, by whether it calls itself
 * outdated, and by how often a graphic is asked to draw. Shot draws everything with the test's
 * Renderer and thereby settles the waiting changes, so the order of change, IsOutdated and Shot
 * matters throughout. Tests of DrawChanges instead keep one bitmap from step to step, where
 * anything not painted over stays visible. xUnit makes a new instance for each test, so no scene
 * or renderer state passes between them through these fields.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

public class RendererTests : PictureTest
{
    /// <summary>
    /// Pixels painted in this Green are compared with SKColors.Lime, since SKColors.Green is the
    /// darker (0, 128, 0).
    /// </summary>
    private static readonly Color Red = new(1, 0, 0), Green = new(0, 1, 0);

    [Fact]
    public void Later_siblings_and_children_lie_above()
    {
        var back = Paint(0, 0, 100, 100, Red);
        Paint(10, 10, 20, 20, Color.White, back.Object);
        Paint(50, 0, 100, 100, Green);

        using var shot = Shot();
        Assert.Equal((SKColors.Red, SKColors.White, SKColors.Lime, SKColors.Black),
            (shot.GetPixel(40, 40), shot.GetPixel(20, 20), shot.GetPixel(70, 40), shot.GetPixel(300, 300)));
    }

    /// <summary>A row of banners that turns by itself gets there within minutes.</summary>
    [Fact]
    public void What_stands_far_off_in_a_thing_as_far_away_is_seen()
    {
        // The inner Put runs first and makes the parent, far to the left of the canvas; the two
        // offsets cancel and the child stands at 0. The parent's place must not rule the child
        // out. Floats near three million come in steps of 0.25, fine enough for this sum.
        Paint(3_000_000, 0, 100, 100, Red, Put(-3_000_000, 0, 100, 100));

        using var shot = Shot();
        Assert.Equal(SKColors.Red, shot.GetPixel(40, 40));
    }

    [Fact]
    public void A_top_layer_lies_above_all_else_and_is_touched_first()
    {
        Root.Add<Camera>();
        var page = Put(0, 0, 400, 400);
        // Hides the page and what is in it, which is why the first look shows just the window and
        // the hint. A top layer escapes this alpha but keeps the page's scale: halved about (200,
        // 200), the raised square runs from 150 to 250, so 240 is inside and 260 is not.
        page.Add<CanvasGroup>().Alpha = 0;
        page.Rect.Scale = new Vector2(0.5f);
        var raised = Paint(100, 100, 200, 200, Red, page).Object;
        var window = Paint(0, 0, 400, 400, Green).Object;
        var hint = Paint(150, 150, 20, 20, Color.White).Object;
        SKColor[] Seen()
        {
            using var shot = Shot();
            return [shot.GetPixel(160, 160), shot.GetPixel(240, 240), shot.GetPixel(260, 260)];
        }

        Assert.Equal([SKColors.White, SKColors.Lime, SKColors.Lime], Seen());
        raised.Add<TopLayer>();
        Assert.Equal([SKColors.Red, SKColors.Red, SKColors.Lime], Seen());
        // Hits come topmost first, and their y counts from the bottom, hence 1334 - 160.
        Assert.Equal([raised, hint, window], Pointer.HitAll(new Vector2(160, 1334 - 160)));
        // Between two top layers the hint wins; it is later in the tree and was also raised later.
        hint.Add<TopLayer>();
        Assert.Equal([SKColors.White, SKColors.Red, SKColors.Lime], Seen());
        // Alpha doesn't reach a top layer, but switching off its parent does.
        page.Active = false;
        Assert.Equal([SKColors.White, SKColors.Lime, SKColors.Lime], Seen());
    }

    [Fact]
    public void Nothing_is_outdated_until_something_seen_changes()
    {
        var parent = Put(0, 0, 100, 100);
        var image = Paint(0, 0, 10, 10, Red, parent);
        var row = Put(0, 200, 300, 50);
        row.Add<Row>();
        var (first, second) = (Paint(0, 0, 10, 10, Red, row), Paint(0, 0, 10, 10, Red, row));
        Shot();

        Assert.False(Renderer.IsOutdated);
        // Setting the value it already has must not count as a change.
        image.Color = Red;
        Assert.False(Renderer.IsOutdated);

        Changes(() => image.Color = Green);
        Changes(() => parent.Rect.Position += Vector2.One);
        Changes(() => first.Rect.SizeDelta = new Vector2(30)); // moves the second
        Changes(() => parent.Active = false);

        image.Color = Red;
        image.Rect.Angle = 20;
        Assert.False(Renderer.IsOutdated); // hidden
        Changes(() => parent.Active = true);
        // Both changes made while hidden show at once. The parent moved one unit right and one up,
        // so the middle of the image went from (5, 5) to (6, 4), which stays covered at any angle.
        AssertNear(SKColors.Red, Shot().GetPixel(6, 4));
        Changes(() => second.Object.DestroyNow());

        // Needs a renderer with nothing waiting, or the first check would prove nothing. Its Shot
        // settles the change and so leaves the next call the same clean start.
        void Changes(Action change)
        {
            change();
            Assert.True(Renderer.IsOutdated);
            Shot();
            Assert.False(Renderer.IsOutdated);
        }
    }

    [Fact]
    public void What_only_moves_or_stands_beside_a_change_is_not_drawn_again()
    {
        var counting = Put(0, 0, 10, 10).Add<Counting>();
        var beside = Paint(50, 0, 10, 10, Red);
        Shot();
        // Both changes call for a new picture, yet Counting looks the same in itself, so its
        // earlier drawing must be used again and Draws stays at 1. Redraw is what asks for a
        // second one.
        counting.Rect.Position += Vector2.One;
        beside.Color = Green;
        Shot();
        Assert.Equal(1, counting.Draws);
        counting.Redraw();
        Shot();
        Assert.Equal(2, counting.Draws);
    }

    [Fact]
    public void Turned_mirrored_and_scaled_things_stand_as_the_layout_says()
    {
        var flag = Put(100, 100, 40, 40).Add<Image>();
        flag.Sprite = Flag();
        Assert.Equal((SKColors.Red, SKColors.Lime, SKColors.Blue), Three());
        flag.Rect.Scale = new Vector2(-1, 1);
        Assert.Equal((SKColors.Lime, SKColors.Red, SKColors.Blue), Three());
        flag.Rect.Scale = Vector2.One;
        flag.Rect.Angle = 90; // anticlockwise: the lowest quarter goes to the right
        Assert.Equal((SKColors.Lime, SKColors.Blue, SKColors.Red), Three());
        flag.Rect.Angle = 0;
        // Scaling keeps the middle at (120, 120), so the flag now spans 60 to 180 and its blue
        // quarter rows 150 to 180.
        flag.Rect.Scale = new Vector2(3);
        Assert.Equal(SKColors.Blue, Shot().GetPixel(65, 175));

        (SKColor, SKColor, SKColor) Three()
        {
            // Upper left, upper right and lower left of the flag, which spans 100 to 140 both
            // ways.
            using var shot = Shot();
            return (shot.GetPixel(110, 110), shot.GetPixel(136, 110), shot.GetPixel(110, 136));
        }
    }

    [Fact]
    public void Edges_fall_on_whole_pixels_wherever_things_move()
    {
        var parent = Put(0.3f, 0, 100, 100);
        var box = Put(10.3f, 10.3f, 20.2f, 20, parent);
        box.Add<Box>().Look = "; fill: #ff0000, #ff0000";

        foreach (var moved in new[] { 0, 0.4f, 0.4f })
        {
            // The moves add up: the left side stands at 0.3 + 10.3 = 10.6, then at 11.0 and 11.4.
            // With a width of 20.2 the box may take 20 or 21 whole pixels, but a half-covered one
            // would show a red between 0 and 255.
            parent.Rect.Position += new Vector2(moved, 0);
            using var shot = Shot();
            var row = Enumerable.Range(0, 60).Select(x => shot.GetPixel(x, 20).Red).ToArray();
            Assert.All(row, static red => Assert.True(red is 0 or 255));
            Assert.InRange(row.Count(static red => red == 255), 20, 21);
        }
    }

    [Fact]
    public void A_mask_cuts_what_is_below_it_and_a_group_fades_it_as_one()
    {
        var frame = Put(100, 100, 100, 100);
        // A corner of 50 makes the mask of 100 a circle. Both pictures cover (103, 103), which the
        // circle leaves out, and the larger one also covers (90, 150), outside the frame.
        frame.Add<Mask>().Corner = 50;
        Paint(-50, -50, 200, 200, Red, frame);
        Paint(0, 0, 100, 100, Red, frame);
        var group = frame.Add<CanvasGroup>();
        group.Alpha = 0.5f;

        using (var shot = Shot())
        {
            AssertNear(new SKColor(128, 0, 0), shot.GetPixel(150, 150)); // not 192: the two don't show through each other
            Assert.Equal(SKColors.Black, shot.GetPixel(103, 103));
            Assert.Equal(SKColors.Black, shot.GetPixel(90, 150));
        }
        group.Alpha = 0;
        Assert.Equal(SKColors.Black, Shot().GetPixel(150, 150));
    }

    [Fact]
    public void A_held_button_sinks_with_its_content_and_one_switched_off_is_paler()
    {
        var thing = Put(100, 100, 200, 60);
        thing.Add<Box>().Look = "; fill: #ff0000; edge: 8 #00ff00";
        Paint(90, 0, 20, 10, Color.White, thing);
        var button = thing.Add<Button>();

        Assert.Equal((SKColors.Red, SKColors.White, SKColors.Lime), Column());
        button.OnPointer(PointerAction.Enter, new PointerEvent());
        button.OnPointer(PointerAction.Down, new PointerEvent());
        // The content began at row 100 and has now left row 103 bare, while the red fill, which
        // ended at 160, reaches row 164 where the edge was. So the button and its child moved down
        // together.
        Assert.Equal((SKColors.Black, SKColors.Black, SKColors.Red), Column());
        button.OnPointer(PointerAction.Up, new PointerEvent());
        button.Interactable = false;
        // Back in place after Up, and drawn at half strength over black: 255 / 2 gives 128.
        AssertNear(new SKColor(128, 0, 0), Column().Top);

        (SKColor Top, SKColor Content, SKColor Below) Column()
        {
            using var shot = Shot();
            return (shot.GetPixel(150, 103), shot.GetPixel(200, 103), shot.GetPixel(150, 164));
        }
    }

    [Fact]
    public void A_graphic_that_fails_is_logged_and_the_rest_is_drawn()
    {
        // Stands before the red picture in the tree, so its exception comes while there is still
        // something to draw. The log must hold one error, with the path made of the names of the
        // root and the thing.
        Put(0, 0, 10, 10).Add<Failing>();
        Paint(0, 0, 10, 10, Red);

        Assert.Equal(SKColors.Red, Shot().GetPixel(5, 5));
        Assert.Contains("Failing on canvas/thing", Assert.Single(Errors));
    }

    [Fact]
    public void A_camera_takes_its_own_tree_and_nothing_else()
    {
        Paint(0, 0, 750, 1334, Green);
        var poster = new SceneObject("poster");
        Paint(0, 0, 40, 20, Red, poster);
        var camera = new SceneObject("camera", poster).Add<PictureCamera>();
        camera.Rect.Position = new Vector2(20, -10);

        var picture = SKBitmap.FromImage(camera.Take(60, 40).Image);
        // The camera looks at the middle of the 40 by 20 picture, which therefore fills columns 10
        // to 49 and rows 10 to 29 of the 60 by 40 shot. Around it the shot stays clear, although
        // the canvas is filled with green.
        Assert.Equal((SKColors.Red, SKColors.Red), (picture.GetPixel(11, 11), picture.GetPixel(48, 28)));
        Assert.Equal((0, 0), (picture.GetPixel(8, 20).Alpha, picture.GetPixel(30, 31).Alpha));

        // FixedSize wins over the size given to Take, and a View of 40 by 20 stretched to 80 by 40
        // lets the red reach the corners.
        camera.FixedSize = new Vector2(80, 40);
        camera.View = new Vector2(40, 20);
        picture = SKBitmap.FromImage(camera.Take(5, 5).Image);
        Assert.Equal((80, 40, SKColors.Red), (picture.Width, picture.Height, picture.GetPixel(1, 1)));
    }

    [Fact]
    public void What_a_camera_saw_first_still_comes_to_the_screen()
    {
        var image = Paint(0, 0, 40, 40, Red);
        Shot();
        image.Color = Green;
        // The camera draws the green before the screen does. That must not use up the change, or
        // the window would stay red.
        image.Object.Add<PictureCamera>().Take(80, 80);

        Assert.True(Renderer.IsOutdated);
        Assert.Equal(SKColors.Lime, Shot().GetPixel(20, 20));
    }

    private sealed class Counting : Graphic
    {
        public int Draws { get; private set; }

        protected internal override void Draw(SKCanvas canvas) => Draws++;
    }

    private sealed class Failing : Graphic
    {
        protected internal override void Draw(SKCanvas canvas) => throw new InvalidOperationException("no");
    }

    [Fact]
    public void Painting_only_the_changes_gives_the_same_picture_and_leaves_the_rest_alone()
    {
        var panel = Paint(100, 100, 400, 400, Green).Object;
        var card = Put(50, 50, 120, 80, panel);
        card.Add<Box>().Look = "; fill: #ff0000, #0000ff; corner: 20; shadow: 0 12 18 #000";
        var label = Put(0, 0, 120, 80, card).Add<Text>();
        var slit = Put(0, 300, 400, 40, panel);
        slit.Add<Mask>();
        var strip = Paint(0, 0, 40, 900, Red, slit).Rect;
        // Run in this order, as each step starts from the scene the last one left; a failure names
        // the step, counted from 0.
        Action[] changes =
        [
            () => label.Value = "A text far wider than its card",
            () => label.Value = "7",
            () => card.Rect.Position += new Vector2(300.5f, 20),
            () => strip.Position += new Vector2(70, 5),
            () => (panel.Rect.Angle, panel.Rect.Scale) = (90, new Vector2(-1, 1)),
            () => label.Color = Color.Black,
            () => card.Rect.Scale = Vector2.Zero,
            () => card.Rect.Scale = Vector2.One,
            () => card.Rect.SizeDelta /= 2,
            () => slit.Active = false,
            () => card.SetParent(Put(0, 700, 200, 200, panel.Parent)),
            () => card.Add<TopLayer>(),
            () => card.Parent!.Rect.Position += new Vector2(50),
            () =>
            {
                // The camera sees the new text first, and the painting of changes that follows
                // must still find it.
                label.Value = "8";
                card.Add<PictureCamera>().Take(10, 10);
            },
            card.DestroyNow,
        ];
        using var kept = Shot();
        using var canvas = new SKCanvas(kept);

        // A marker that survives as long as nobody paints there. The strip reaches from row 400 to
        // 1300, but its mask shows rows 400 to 439, so moving it must not touch row 900.
        kept.SetPixel(100, 900, SKColors.Yellow); // where the strip would be without its mask
        strip.Position += Vector2.UnitX;
        Renderer.DrawChanges(canvas, 750, 1334);
        Assert.Equal(SKColors.Yellow, kept.GetPixel(100, 900));
        // The marker has to go, since the loop compares whole pictures and a full drawing has
        // black here.
        kept.SetPixel(100, 900, SKColors.Black);

        for (var i = 0; i < changes.Length; i++)
        {
            changes[i]();
            // Must come before Shot, which uses the same Renderer and would settle the change
            // before it reached the kept picture.
            Renderer.DrawChanges(canvas, 750, 1334);
            using var whole = Shot();
            Assert.True(whole.GetPixelSpan().SequenceEqual(kept.GetPixelSpan()), $"change {i}");
        }
    }

    [Fact]
    public void What_stands_turned_beside_something_that_moves_still_follows_its_own_changes()
    {
        var panel = Paint(0, 0, 750, 1334, Green).Object;
        var turned = Paint(100, 100, 200, 40, Red, panel);
        var mover = Paint(600, 600, 10, 10, Red, panel).Rect;
        turned.Rect.Angle = 90;
        SKColor After(Action change, int x, int y)
        {
            // Eight frames in which just the mover changes give the renderer time to treat the
            // rest as still. The change that follows must show all the same.
            for (var frame = 0; frame < 8; frame++)
            {
                mover.Position += Vector2.UnitX;
                Shot().Dispose();
            }
            change();
            using var shot = Shot();
            return shot.GetPixel(x, y);
        }

        // Where the turned picture has its middle. Its size is 200 by 40, so at 90 degrees it
        // covers the point 80 below and at 180 degrees the point 80 to the right.
        var middle = (X: 200, Y: 120);
        Assert.Equal(SKColors.Red, After(() => { }, middle.X, middle.Y + 80));
        Assert.Equal(SKColors.White, After(() => turned.Color = Color.White, middle.X, middle.Y + 80));
        Assert.Equal(SKColors.Lime, After(() => turned.Rect.Angle = 180, middle.X, middle.Y + 80));
        Assert.Equal(SKColors.White, After(() => { }, middle.X + 80, middle.Y));
    }

    [Fact]
    public void A_canvas_that_goes_is_painted_over_though_nothing_else_changes()
    {
        Paint(0, 0, 750, 1334, Green);
        var dialog = new SceneObject("Dialog");
        dialog.Add<Canvas>();
        Paint(0, 0, 100, 100, Red, dialog);
        using var kept = Shot();
        using var canvas = new SKCanvas(kept);
        Assert.Equal(SKColors.Red, kept.GetPixel(50, 50));

        // Takes away a whole tree, so no object in it is left to report a change; the renderer
        // must notice by itself that the canvas is missing and paint what lay beneath.
        dialog.DestroyNow();
        Assert.True(Renderer.IsOutdated);
        Renderer.DrawChanges(canvas, 750, 1334);
        Assert.Equal(SKColors.Lime, kept.GetPixel(50, 50));
        Assert.False(Renderer.IsOutdated);
    }

    [Fact]
    public void A_screenshot_takes_no_change_away_from_the_window()
    {
        var image = Paint(0, 0, 100, 100, Red);
        using var kept = Shot();
        using var canvas = new SKCanvas(kept);

        image.Color = Green;
        using var screenshot = SKSurface.Create(kept.Info);
        // A second renderer draws the same scene. What is still to be painted is kept for each
        // renderer, so the first one must stay outdated.
        new Renderer().Draw(screenshot.Canvas, 750, 1334);
        Assert.True(Renderer.IsOutdated);
        Renderer.DrawChanges(canvas, 750, 1334);
        Assert.Equal(SKColors.Lime, kept.GetPixel(50, 50));
    }
}
