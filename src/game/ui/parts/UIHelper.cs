namespace Corvane;

/// <summary>Measures and shortens texts by the widths of their single characters, and names the way to a node.</summary>
public static class UIHelper
{
    /// <summary>Units that the message takes in the type of the text.</summary>
    public static int CalculateLengthOfText(Text targetText, string message) =>
        (int)MathF.Ceiling(message.Sum(letter => WidthOf(targetText, letter)));

    /// <summary>As much of the beginning as fits.</summary>
    public static string StripLength(Text targetText, string textContent, float maxWidth)
    {
        var width = 0f;
        for (var i = 0; i < textContent.Length; i++)
        {
            width += WidthOf(targetText, textContent[i]);
            if (width > maxWidth)
                // No sign is cut in half.
                return textContent[..(i > 0 && char.IsHighSurrogate(textContent[i - 1]) ? i - 1 : i)];
        }
        return textContent;
    }

    /// <summary>The text if it fits, else its beginning with something behind it, such as "...".</summary>
    public static string ControlTextLength(Text targetText, string textContent, float targetTextWidth, string? appendString)
    {
        if (targetTextWidth >= CalculateLengthOfText(targetText, textContent))
            return textContent;
        appendString ??= "";
        return StripLength(targetText, textContent, targetTextWidth - CalculateLengthOfText(targetText, appendString)) + appendString;
    }

    /// <summary>The names from the root down to the target, both included; empty if the target does not stand below it.</summary>
    public static string GetPathToRoot(SceneObject? target, SceneObject root, string split)
    {
        var path = "";
        for (var at = target.OrNull(); at is not null; at = at.Parent)
        {
            path = path.Length == 0 ? at.Name : at.Name + split + path;
            if (at == root)
                return path;
        }
        return "";
    }

    private static float WidthOf(Text text, char letter) => (text.Font ?? Font.Of(400)).Advance(letter, text.FontSize);
}
