using System.Numerics;

/// <summary>Underlines the text below it that is named "Text".</summary>
public sealed class UICreatTextLine : Component
{
    public Text? linkText { get; private set; }

    /// <summary>Lays a row of strokes over the text, as wide as it.</summary>
    public void CreateLink(Text? textContent)
    {
        if (!textContent.Alive())
            return;
        var line = textContent.Object.Clone(textContent.Object).Get<Text>()!;
        line.Name = "Textline";
        line.Rect.AnchorMin = Vector2.Zero;
        line.Rect.AnchorMax = Vector2.One;
        line.Rect.SizeDelta = Vector2.Zero;
        line.Rect.Position = Vector2.Zero;
        line.Value = "_";
        line.Value = new string('_', Math.Max((int)MathF.Round(textContent.PreferredWidth / line.PreferredWidth), 1));
    }

    protected override void OnStart()
    {
        linkText = Object.Find("Text")?.Get<Text>();
        CreateLink(linkText);
    }
}
