namespace Corvane;

/// <summary>Between colours, their texts and their numbers.</summary>
public static class ColorExpand
{
    private static readonly Dictionary<string, Color> mTempColorDic = new(20);
    private static readonly Dictionary<Color, string> mTempColorHtmDic = new(20);

    /// <summary>Reads RRGGBB or RRGGBBAA, with "#" or without; anything else is white.</summary>
    public static Color HtmToColor(string? htmlString)
    {
        var text = htmlString ?? "";
        if (!text.StartsWith('#'))
            text = "#" + text;
        if (mTempColorDic.TryGetValue(text, out var known))
            return known;
        return text.Length is 7 or 9 && Color.TryParse(text, out var color) ? mTempColorDic[text] = color : Color.White;
    }

    /// <summary>The colour as #RRGGBBAA.</summary>
    public static string ColorToHtm(Color color) =>
        mTempColorHtmDic.TryGetValue(color, out var known) ? known : mTempColorHtmDic[color] = $"#{ColorToInt(color):X8}";

    /// <summary>An opaque colour from 0xRRGGBB.</summary>
    public static Color ColorFromRGB(int rgbValue) => ColorAlFromRGB(rgbValue, 1);

    public static Color ColorAlFromRGB(int rgbValue, float alpha) =>
        new((rgbValue >> 16 & 255) / 255f, (rgbValue >> 8 & 255) / 255f, (rgbValue & 255) / 255f, alpha);

    /// <summary>The colour as 0xRRGGBBAA.</summary>
    public static int ColorToInt(Color color)
    {
        Color32 parts = color;
        return parts.R << 24 | parts.G << 16 | parts.B << 8 | parts.A;
    }

    /// <summary>The same colour with another opacity.</summary>
    public static Color SetAlpha(this Color color, float alpha) => color.WithAlpha(alpha);

    /// <summary>The graphic's colour with another opacity; the graphic keeps its own.</summary>
    public static Color SetAlpha(this Graphic graphic, float alpha) => graphic.Color.WithAlpha(alpha);

    public static Color GetRandomColor() => ColorFromRGB(Chance.Between(0, 1 << 24));
}
