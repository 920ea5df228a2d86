using SkiaSharp;

namespace Engine;

/// <summary>What an object looked like, with all below it, when it was last drawn, and where that stood.</summary>
internal sealed class Recording
{
    public SKPicture? Picture { get; set; }

    /// <summary>Its pixels to a layout unit.</summary>
    public float Detail { get; set; }

    /// <summary>Where in the picture the pivot stands.</summary>
    public SKPoint Pivot { get; set; }

    /// <summary>From the picture to that of the parent.</summary>
    public SKMatrix Place { get; set; }

    /// <summary>What it covers of the parent's picture.</summary>
    public SKRect Covered { get; set; }
}
