using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>The part of a window that the portrait screen takes, in pixels: all of it, unless the window is wide.</summary>
internal readonly record struct View(int Left, int Width, int Height, int WindowWidth)
{
    /// <summary>The widest shape, width to height, in which pages still have room.</summary>
    public const float Widest = 0.75f;

    public static View In(int width, int height)
    {
        var taken = Math.Clamp((int)(height * Widest), 1, Math.Max(width, 1));
        return new View((width - taken) / 2, taken, Math.Max(height, 1), Math.Max(width, 1));
    }

    /// <summary>The size in layout units.</summary>
    public Vector2 ScreenSize => new(Screen.Width, Screen.Width * Height / Width);

    /// <summary>A pixel of the window, counted from its upper left, as a point of the screen.</summary>
    public Vector2 ToScreen(Vector2 pixel) => new((pixel.X - Left) * Screen.Width / Width, (Height - pixel.Y) * Screen.Width / Width);

    /// <summary>A rectangle of the screen in pixels of the window.</summary>
    public (int X, int Y, int Width, int Height) ToPixels(Area area)
    {
        var detail = Width / Screen.Width;
        return ((int)(Left + area.X * detail), (int)(Height - area.Top * detail), (int)(area.Width * detail), (int)(area.Height * detail));
    }
}
