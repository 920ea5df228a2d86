/*
 * Maps a drawing's font weight to one of five Open Sans files beside the program, ignoring family,
 * width and slant. DrawnSprite parses under a lock on its one instance, which also guards the
 * cache here.
 */
using SkiaSharp;
using Svg.Skia.TypefaceProviders;

namespace Engine;

/// <summary>Gives the letters in drawings the program's own typeface, whatever is installed.</summary>
internal sealed class DrawingFonts : ITypefaceProvider
{
    private readonly Dictionary<string, SKTypeface?> cuts = [];

    public SKTypeface? FromFamilyName(string fontFamily, SKFontStyleWeight fontWeight, SKFontStyleWidth fontWidth,
        SKFontStyleSlant fontStyle)
    {
        var weight = (int)fontWeight switch
        {
            < 450 => "Regular",
            < 550 => "Medium",
            < 650 => "SemiBold",
            < 750 => "Bold",
            _ => "ExtraBold",
        };
        var file = Path.Combine(AppContext.BaseDirectory, "fonts", $"OpenSans_SemiCondensed-{weight}.ttf");
        // A missing file is cached as null too, so the disk is asked once per weight.
        if (!cuts.TryGetValue(file, out var cut))
            cuts[file] = cut = File.Exists(file) ? SKTypeface.FromFile(file) : null;
        return cut;
    }
}
