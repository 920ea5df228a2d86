namespace Qel.Brenlo;

/// <summary>Measures texts with a hidden one, which stands outside every canvas.</summary>
[OfDevice]
public static class GlobalTextHelper
{
    private static Text? target;

    public static Text Target => target.OrNull() ?? (target = Make());

    /// <summary>The width on one line, and the height in a box of this width.</summary>
    public static (float Width, float Height) GetContentPerfectSize(string content, Font? font, int fontsize, float maxWidth,
        float maxHeight, FontStyle style)
    {
        Target.Rect.SizeDelta = new(maxWidth, maxHeight);
        return Measure(content, font, fontsize, style);
    }

    /// <summary>The size on one line. From then on the other measure does not wrap either.</summary>
    public static (float Width, float Height) GetContentPerfectSize(string content, Font? font, int fontsize, FontStyle style)
    {
        Target.Wrap = false;
        return Measure(content, font, fontsize, style);
    }

    private static (float, float) Measure(string content, Font? font, int fontsize, FontStyle style)
    {
        Target.Font = font;
        Target.FontSize = fontsize;
        Target.Style = style;
        Target.Value = content;
        return (Target.PreferredWidth, Target.PreferredHeight);
    }

    private static Text Make()
    {
        var made = new SceneObject(nameof(GlobalTextHelper)) { IsKept = true }.Add<Text>();
        made.Wrap = true;
        return made;
    }
}
