/*
 * Drives an emitter frame by frame and judges it by its pixels: how many are lit, where they lie
 * and whether any stay behind. The tests take their emitter from Sparks, switched off, adjust it
 * and then switch it on. Lit draws the whole scene with the shared renderer, which also settles
 * the changes that were waiting.
 */
using SkiaSharp;

namespace Engine.Tests;

public class EmitterTests : Stage
{
    private readonly Renderer renderer = new();

    private Emitter Sparks()
    {
        // Set before the sparks draw on chance, so that two runs with this seed can be compared by
        // their pixels.
        Chance.Seed = 7;
        var node = Node("sparks", width: 0, height: 0);
        // Off until the settings are made, as switching on starts the burst.
        node.Active = false;
        var emitter = node.Add<Emitter>();
        emitter.Burst = 30;
        emitter.Size = new(20);
        emitter.Speed = new(100, 400);
        emitter.Life = new(0.4f, 0.6f);
        emitter.Gravity = 500;
        return emitter;
    }

    [Fact]
    public void A_burst_flies_apart_falls_and_leaves_nothing_behind()
    {
        var emitter = Sparks();
        emitter.Object.Active = true;
        emitter.Emit();
        Frames();
        var start = Lit();
        Assert.InRange(start.Count, 100, 500);
        Assert.False(emitter.IsEmitting);
        Frames(8);
        var flying = Lit();
        // Just after the start the sparks cover each other; once apart they light at least four
        // times as much, and at most 330 pixels for each of the 30.
        Assert.InRange(flying.Count, start.Count * 4, 30 * 330);
        Assert.Empty(Pointer.HitAll(At(0, 0)));
        Frames(12);
        Assert.Equal(0, Lit().Count);
        Frames(2);
        Assert.False(renderer.IsOutdated);

        emitter.Object.Active = false;
        // No Emit this time: switching on must do, and with the seed set again 9 frames repeat the
        // 1 + 8 from above.
        Chance.Seed = 7;
        emitter.Object.Active = true;
        Frames(9);
        Assert.Equal(flying, Lit());
    }

    [Fact]
    public void Painting_only_where_sparks_are_and_were_leaves_no_trace_of_them()
    {
        var emitter = Sparks();
        emitter.Spin = new(-300, 300);
        emitter.Scale = 1.5f;
        emitter.Object.Active = true;
        using var kept = new SKBitmap(750, 1334);
        using var canvas = new SKCanvas(kept);

        for (var frame = 0; frame < 20; frame++)
        {
            Frames();
            // Comes before the full Draw, which would settle the changes and leave nothing to
            // paint here.
            renderer.DrawChanges(canvas, 750, 1334);
            using var whole = new SKBitmap(750, 1334);
            using var wholeCanvas = new SKCanvas(whole);
            renderer.Draw(wholeCanvas, 750, 1334);
            // A turned picture that is cut elsewhere may come out a shade different.
            Assert.InRange(whole.Bytes.Zip(kept.Bytes, static (one, other) => Math.Abs(one - other)).Max(), 0, 8);
        }
    }

    [Fact]
    public void A_fountain_flows_until_it_is_stopped()
    {
        var emitter = Sparks();
        emitter.Burst = 0;
        emitter.Rate = 60;
        emitter.Spread = 0;
        emitter.Object.Active = true;
        Frames(60);
        Assert.True(emitter.IsEmitting && Lit().Count > 0);
        emitter.StopEmitting();
        Frames(3);
        Assert.True(Lit().Count > 0);
        Frames(18);
        Assert.Equal(0, Lit().Count);
    }

    /// <summary>How many points are lit, and the sum of their places as a fingerprint.</summary>
    private (int Count, long Places) Lit()
    {
        using var picture = new SKBitmap(750, 1334);
        using var canvas = new SKCanvas(picture);
        renderer.Draw(canvas, 750, 1334);
        var count = 0;
        // A long, since 9,900 points with places up to 1,000,499 can pass what an int holds.
        var places = 0L;
        for (var y = 0; y < picture.Height; y++)
            for (var x = 0; x < picture.Width; x++)
                if (picture.GetPixel(x, y).Red > 20)
                    (count, places) = (count + 1, places + y * 750 + x);
        return (count, places);
    }
}
