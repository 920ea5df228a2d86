using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>Finds faces: those that come with the program, and the system's for characters that they lack.</summary>
internal static class Faces
{
    private const int Han = '中';

    private static readonly (int Weight, string Name)[] Weights =
        [(300, "Light"), (400, "Regular"), (500, "Medium"), (600, "SemiBold"), (700, "Bold"), (800, "ExtraBold")];

    private static readonly ConcurrentDictionary<string, Face> Own = new();
    private static readonly ConcurrentDictionary<(int, SKFontStyleWeight, string), Face?> System = new();
    private static readonly ConcurrentDictionary<string, Face> SystemByName = new();
    private static int hasLogged;

    /// <summary>The cut of a family in the program's folder that comes nearest to the weight.</summary>
    public static Face Find(string family, int weight, bool italic)
    {
        var cut = Weights.MinBy(known => Math.Abs(known.Weight - weight)).Name;
        var name = italic ? $"{family}-{cut}Italic".Replace("RegularItalic", "Italic") : $"{family}-{cut}";
        return Own.GetOrAdd(name, static name =>
        {
            var file = Path.Combine(AppContext.BaseDirectory, "fonts", $"{name}.ttf");
            var typeface = File.Exists(file) ? SKTypeface.FromFile(file) : null;
            if (typeface is null)
                Log.Error($"Font {file} is missing or broken");
            return new Face(typeface ?? SKTypeface.Default);
        });
    }

    /// <summary>A face of the system that has the character, in the forms of the language; null when there is none.</summary>
    public static Face? ForCharacter(int codepoint, int weight, string language)
    {
        var cut = weight >= 600 ? SKFontStyleWeight.Bold : SKFontStyleWeight.Normal;
        // One face for all Chinese characters, or none, so that the system is not searched for each of thousands.
        var isChinese = Characters.IsWide(codepoint) && codepoint is < 0x1F000 or >= 0x20000;
        var face = isChinese ? Match(Han, cut, language) : null;
        if (!isChinese || face?.Has(codepoint) == false)
            face = Match(codepoint, cut, language);
        if (face is null && Interlocked.Exchange(ref hasLogged, 1) == 0)
            Log.Warning($"No font of this system has the character {char.ConvertFromUtf32(codepoint)}. "
                + "For Chinese install Noto Sans CJK; until then \uFFFD stands for each.");
        return face;
    }

    private static Face? Match(int codepoint, SKFontStyleWeight weight, string language) =>
        System.GetOrAdd((codepoint, weight, language), static wanted =>
        {
            var (codepoint, weight, language) = wanted;
            using var style = new SKFontStyle(weight, SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
            var typeface = SKFontManager.Default.MatchCharacter(null, style, [language], codepoint);
            return typeface is null ? null : SystemByName.GetOrAdd($"{typeface.FamilyName} {typeface.FontWeight}", _ => new Face(typeface));
        });
}
