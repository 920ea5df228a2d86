/*
 * Wraps SDL's window surface as a Skia surface, so that painting goes into its pixels without a
 * copy between.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Skia draws on the CPU, into the memory that the system shows.</summary>
internal sealed unsafe class CpuPainting(SDL_Window* window) : Painting
{
    public override bool KeepsPicture => true;

    public override void Show(int width, int height, Action<SKCanvas> paint)
    {
        // Fetched on each call, since SDL invalidates it when the window is resized; its own size
        // counts here.
        var shown = SDL_GetWindowSurface(window);
        if (shown is null)
            return;
        var info = new SKImageInfo(shown->w, shown->h, SKColorType.Bgra8888, SKAlphaType.Opaque);
        using var surface = SKSurface.Create(info, shown->pixels, shown->pitch);
        paint(surface.Canvas);
        SDL_UpdateWindowSurface(window);
    }
}
