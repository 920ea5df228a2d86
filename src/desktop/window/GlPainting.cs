/*
 * Paints a window through Skia's OpenGL backend. Instances come only from TryOn, which creates a
 * context, turns down software renderers unless told otherwise, and returns null when a step
 * fails. Show keeps one surface for as long as the size stays the same, and Dispose releases
 * Skia's objects before the context they depend on.
 */
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Skia draws with OpenGL, straight into the window.</summary>
internal sealed unsafe class GlPainting : Painting
{
    private const uint Rgba8 = 0x8058;

    /// <summary>
    /// Parts of renderer names; IsSoftware looks for them anywhere in the name, whatever the case.
    /// </summary>
    private static readonly string[] Software = ["llvmpipe", "softpipe", "SwiftShader", "GDI Generic", "Basic Render"];
    private static readonly string[] Cards = ["/dev/dri", "/dev/nvidiactl", "/dev/dxg"];

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly GRContext gpu;
    private GRBackendRenderTarget? target;
    private SKSurface? surface;

    private GlPainting(SDL_Window* window, SDL_GLContextState* context, GRContext gpu)
    {
        this.window = window;
        this.context = context;
        this.gpu = gpu;
    }

    /// <summary>
    /// Linux shows its graphics cards as devices. Without one, only asking for OpenGL would load 70 MB of a renderer in software.
    /// </summary>
    public static bool MayHaveHardware => !OperatingSystem.IsLinux() || Cards.Any(Path.Exists);

    /// <summary>None when the machine has no OpenGL, or only one in software, which is slower than Skia on the CPU.</summary>
    public static GlPainting? TryOn(SDL_Window* window, bool evenInSoftware)
    {
        var context = SDL_GL_CreateContext(window);
        if (context is null)
            return null;
        // Must come before IsSoftware and GRGlInterface.Create, as both ask the current context.
        SDL_GL_MakeCurrent(window, context);
        if (evenInSoftware || !IsSoftware())
        {
            // Makes each swap wait for the screen's refresh.
            SDL_GL_SetSwapInterval(1);
            using var gl = GRGlInterface.Create();
            if (gl is not null && GRContext.CreateGl(gl) is { } gpu)
                return new GlPainting(window, context, gpu);
        }
        // Reached when the renderer is refused or Skia can't use the context; nobody else holds it
        // by then.
        SDL_GL_DestroyContext(context);
        return null;
    }

    private static bool IsSoftware()
    {
        const uint renderer = 0x1F01;
        var ask = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString"u8);
        // Without an answer the name is empty, matches nothing and counts as hardware.
        var name = ask is null ? "" : Marshal.PtrToStringUTF8((nint)ask(renderer)) ?? "";
        return Software.Any(known => name.Contains(known, StringComparison.OrdinalIgnoreCase));
    }

    public override void Show(int width, int height, Action<SKCanvas> paint)
    {
        // A render target has a fixed size, so a resized window needs a new pair. Framebuffer 0 is
        // the window itself, and OpenGL counts its rows from the bottom.
        if (surface is null || target!.Width != width || target.Height != height)
        {
            surface?.Dispose();
            target?.Dispose();
            target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
            surface = SKSurface.Create(gpu, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        }
        paint(surface.Canvas);
        gpu.Flush();
        SDL_GL_SwapWindow(window);
    }

    public override void Dispose()
    {
        surface?.Dispose();
        target?.Dispose();
        gpu.Dispose();
        SDL_GL_DestroyContext(context);
    }
}
