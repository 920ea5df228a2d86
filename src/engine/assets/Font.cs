using System.Text;

namespace Engine;

/// <summary>A typeface in one weight, with its bolder and italic cuts; characters it lacks come from the system's fonts.</summary>
public sealed class Font : EngineObject
{
    /// <summary>The family that texts have unless told otherwise.</summary>
    public const string UsualFamily = "OpenSans_SemiCondensed";

    private static readonly Dictionary<int, Font> Usual = [];
    private static string language = "en-US";

    private readonly string family;
    private readonly Face?[] cuts = new Face?[4];
    private readonly Dictionary<(int, FontStyle), Face> others = [];
    private int seenVersion;

    /// <summary>
    /// A family by the name its files have in the program's folder "fonts", in a weight from 300, light, to 800, extra bold.
    /// </summary>
    public Font(string family, int weight)
    {
        this.family = family;
        Name = $"{family} {weight}";
        Weight = weight;
    }

    public int Weight { get; }

    /// <summary>The culture whose forms of Chinese characters are shown; the app sets it with its own language.</summary>
    public static string Language
    {
        get => language;
        set
        {
            if (language == value)
                return;
            language = value;
            Version++;
            foreach (var root in Scene.Roots)
                foreach (var text in root.Below<Text>())
                    text.Reshape();
        }
    }

    /// <summary>Goes up when texts must be shaped anew.</summary>
    internal static int Version { get; private set; }

    /// <summary>The usual family in a weight.</summary>
    public static Font Of(int weight)
    {
        if (!Usual.TryGetValue(weight, out var font) || !font.Alive())
            Usual[weight] = font = new Font(UsualFamily, weight);
        return font;
    }

    /// <summary>Reads a font asset: a family and a weight.</summary>
    public static Font Read(AssetFile file)
    {
        var words = LookValue.Words(Encoding.UTF8.GetString(file.Bytes));
        if (words.Length != 2)
            throw new FormatException($"a font is a family and a weight, such as \"{UsualFamily} 700\"");
        return new Font(words[0], (int)LookValue.Number(words[1])) { Name = Path.GetFileName(file.Path) };
    }

    /// <summary>The width of one character in the regular style.</summary>
    public float Advance(char c, int size)
    {
        // Each half of a pair counts as half a wide character.
        if (char.IsSurrogate(c))
            return size / 2f;
        if (char.IsControl(c))
            return 0;
        return CutFor(c, FontStyle.Normal).Advance(c) * size;
    }

    /// <summary>The width of a text on one line, tags read.</summary>
    public float Measure(string text, int size, FontStyle style = FontStyle.Normal)
    {
        var (plain, stretches) = Markup.Read(text, size, tags: true, links: false);
        return new ShapedText(plain, stretches, this, style, size, spacing: 0).OneLine.Width;
    }

    internal Face Cut(FontStyle style) =>
        cuts[(int)style & 3] ??= Faces.Find(family, WeightOf(style), style.HasFlag(FontStyle.Italic));

    /// <summary>The cut for the character at an index, from the system's fonts if this one lacks it.</summary>
    internal Face CutFor(int codepoint, FontStyle style)
    {
        var own = Cut(style);
        if (codepoint < 0x250 || own.Has(codepoint))
            return own;
        if (seenVersion != Version)
        {
            others.Clear();
            seenVersion = Version;
        }
        if (!others.TryGetValue((codepoint, style), out var other))
            others[(codepoint, style)] = other = Faces.ForCharacter(codepoint, WeightOf(style), ChineseOf(language)) ?? own;
        return other;
    }

    /// <summary>The weight that is shown: bold makes a regular cut bold and a bold one extra bold.</summary>
    private int WeightOf(FontStyle style) => style.HasFlag(FontStyle.Bold) ? Math.Max(700, Math.Min(800, Weight + 100)) : Weight;

    /// <summary>The system knows the forms by region; all that is not written in traditional characters shows simplified ones.</summary>
    private static string ChineseOf(string culture)
    {
        if (culture.StartsWith("ja", StringComparison.Ordinal) || culture.StartsWith("ko", StringComparison.Ordinal))
            return culture[..2];
        if (culture.EndsWith("HK", StringComparison.Ordinal) || culture.EndsWith("MO", StringComparison.Ordinal))
            return "zh-HK";
        return culture.EndsWith("TW", StringComparison.Ordinal) || culture.Contains("Hant") ? "zh-TW" : "zh-CN";
    }
}
