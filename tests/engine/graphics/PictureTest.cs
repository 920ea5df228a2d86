using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

/// <summary>A canvas of 750 by 1334 that is drawn one pixel to a unit, and its pixels, counted from the upper left corner.</summary>
public abstract class PictureTest : World
{
    protected PictureTest()
    {
        Root = new SceneObject("canvas");
        Root.Add<Canvas>();
    }

    protected SceneObject Root { get; }
    protected Renderer Renderer { get; } = new();

    /// <summary>An object whose upper left corner stands at this point of its parent.</summary>
    protected SceneObject Put(float left, float top, float width, float height, SceneObject? parent = null)
    {
        var thing = new SceneObject("thing", parent ?? Root);
        thing.Rect.AnchorMin = thing.Rect.AnchorMax = new Vector2(0, 1);
        thing.Rect.SizeDelta = new Vector2(width, height);
        thing.Rect.Position = new Vector2(left + width / 2, -top - height / 2);
        return thing;
    }

    protected Image Paint(float left, float top, float width, float height, Color color, SceneObject? parent = null)
    {
        var image = Put(left, top, width, height, parent).Add<Image>();
        image.Color = color;
        return image;
    }

    protected SKBitmap Shot()
    {
        var bitmap = new SKBitmap(750, 1334);
        using var canvas = new SKCanvas(bitmap);
        Renderer.Draw(canvas, 750, 1334);
        return bitmap;
    }

    protected static void AssertNear(SKColor expected, SKColor actual) =>
        Assert.True(Math.Abs(expected.Red - actual.Red) < 6 && Math.Abs(expected.Green - actual.Green) < 6
            && Math.Abs(expected.Blue - actual.Blue) < 6,
            $"expected {expected}, found {actual}");

    /// <summary>Left half red, right half green, lowest quarter blue.</summary>
    protected static Sprite Flag(Edges border = default)
    {
        using var surface = SKSurface.Create(new SKImageInfo(40, 40));
        surface.Canvas.Clear(SKColors.Red);
        using var paint = new SKPaint { Color = SKColors.Lime };
        surface.Canvas.DrawRect(20, 0, 20, 40, paint);
        paint.Color = SKColors.Blue;
        surface.Canvas.DrawRect(0, 30, 40, 10, paint);
        return new Sprite(new Texture(surface.Snapshot()), new Area(0, 0, 40, 40), new Vector2(0.5f)) { Border = border };
    }
}
