using SkiaSharp;

namespace Desktop;

/// <summary>What a window's picture is painted on.</summary>
internal abstract class Painting : IDisposable
{
    /// <summary>Whether a picture is painted over the last one, so that only what differs needs painting.</summary>
    public virtual bool KeepsPicture => false;

    /// <summary>Paints a picture of so many pixels and shows it.</summary>
    public abstract void Show(int width, int height, Action<SKCanvas> paint);

    public virtual void Dispose() { }
}
