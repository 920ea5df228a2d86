namespace Qel.Brenlo;

public static partial class QelCommon
{
    /// <summary>The widths of all characters one by one, tags included.</summary>
    public static float CaculateContentLength(Font font, int fontSize, FontStyle style, string content) =>
        content.Sum(c => font.Advance(c, fontSize));

    public static float CaculateContentLength(Text text, string content) =>
        CaculateContentLength(FontOf(text), text.FontSize, text.Style, content);

    /// <summary>The width of a text as it is shown on one line.</summary>
    public static float CaculateContentLength2(Font font, int fontSize, string? content, FontStyle style = FontStyle.Normal) =>
        string.IsNullOrEmpty(content) ? 0 : font.Measure(content, fontSize, style);

    /// <summary>The same in the regular style, whatever the style given.</summary>
    public static float CaculateContentLength3(Font font, int fontSize, FontStyle style, string content) =>
        GlobalTextHelper.GetContentPerfectSize(content, font, fontSize, FontStyle.Normal).Width;

    public static float CaculateContentLength3(Text text, string content) =>
        CaculateContentLength3(FontOf(text), text.FontSize, text.Style, content);

    /// <summary>A text cut to a width. It is whole as long as endContent would still have room behind it.</summary>
    public static string TruncationText(Font font, int fontSize, FontStyle style, string content, float maxLength,
        string endContent = "...")
    {
        var free = maxLength - CaculateContentLength(font, fontSize, style, endContent);
        var width = 0f;
        for (var end = 0; end < content.Length; end++)
        {
            width += font.Advance(content[end], fontSize);
            if (width >= free)
                return content.Beginning(end) + endContent;
        }
        return content;
    }

    /// <summary>A text cut to the width of the element that is to show it.</summary>
    public static string TruncationText(Text text, string content, string endContent = "...") =>
        TruncationText(FontOf(text), text.FontSize, text.Style, content, text.Rect.Size.X, endContent);

    /// <summary>A text cut to so many rows of a width. rowCount is one more than maxRow when a further row was needed.</summary>
    public static string TruncationText(Font font, int fontSize, FontStyle style, float signalRowWidth, string content, int maxRow,
        out int rowCount, out float maxWidth, string endContent = "...") =>
        CutRows(font, fontSize, signalRowWidth, content, maxRow, endContent,
            CaculateContentLength(font, fontSize, style, endContent), out rowCount, out maxWidth);

    public static string TruncationText(Text text, string content, int maxRow, out int rowCount, string endContent = "...") =>
        TruncationText(FontOf(text), text.FontSize, text.Style, text.Rect.Size.X, content, maxRow, out rowCount, out _, endContent);

    /// <summary>The same for a text that may be missing, with endContent measured as it is shown.</summary>
    public static string TruncationText2(Font font, int fontSize, FontStyle style, float signalRowWidth, string? content, int maxRow,
        out int rowCount, out float maxWidth, string endContent = "...") =>
        CutRows(font, fontSize, signalRowWidth, content.UpdateSpace(), maxRow, endContent,
            CaculateContentLength2(font, fontSize, endContent, style), out rowCount, out maxWidth);

    /// <summary>The size of a text and the rows it needs at a width. The style changes nothing.</summary>
    public static (float Width, float Height) TruncationText3(Font font, int fontSize, float signalRowWidth, float signalRowHeight,
        string? content, int maxRow, out int rowCount, out float maxWidth, FontStyle style = FontStyle.Normal)
    {
        rowCount = 1;
        maxWidth = 0;
        if (string.IsNullOrEmpty(content))
            return default;
        var maxHeight = Math.Clamp(maxRow, 1, 100) * signalRowHeight;
        var size = GlobalTextHelper.GetContentPerfectSize(content, font, fontSize, signalRowWidth, maxHeight, FontStyle.Normal);
        rowCount = (int)((size.Width + signalRowWidth - 1) / signalRowWidth);
        maxWidth = rowCount <= 1 ? size.Width : signalRowWidth;
        return size;
    }

    /// <summary>A text repeated as long as it stays below a width.</summary>
    public static string GetTextStringOfLength(Text text, float Length, out int contentCount, string? content = " ") =>
        Fill(FontOf(text), text.FontSize, Length, content, text.Style, out contentCount);

    public static string GetTextStringOfLength(Font font, int fontSize, float Length, string? content = " ",
        FontStyle style = FontStyle.Normal) =>
        Fill(font, fontSize, Length, content, style, out _);

    /// <summary>Shows as much of a text as its element has room for, by the lines into which its words really break.</summary>
    public static void ShowFitting(this Text text, string content, string endContent = "...")
    {
        text.Value = content;
        for (var end = content.Length - 1; end > 0 && text.PreferredHeight > text.Rect.Size.Y; end--)
            text.Value = content.Beginning(end).TrimEnd() + endContent;
    }

    /// <summary>Shows a text and makes its element as high as that needs; gives the element's new rectangle.</summary>
    public static Area AutoGetTextHeight(Text text, string textStr)
    {
        text.Value = textStr;
        text.Rect.SetSize(Axis.Vertical, text.PreferredHeight);
        ApplicationManager.LogDebug("初始化之后高度:" + text.Rect.Size.Y);
        return text.Rect.Own;
    }

    private static Font FontOf(Text text) => text.Font ?? Font.Of(400);

    private static string Fill(Font font, int fontSize, float length, string? content, FontStyle style, out int count)
    {
        var unit = string.IsNullOrEmpty(content) ? " " : content;
        var width = CaculateContentLength2(font, fontSize, unit, style);
        for (count = 0; width > 0 && (count + 1) * width < length; count++) { }
        return string.Concat(Enumerable.Repeat(unit, count));
    }

    private static string CutRows(Font font, int fontSize, float rowWidth, string content, int maxRow, string endContent, float endWidth,
        out int rowCount, out float maxWidth)
    {
        maxRow = Math.Clamp(maxRow, 1, 100);
        rowCount = 1;
        maxWidth = 0;
        var width = 0f;
        var end = 0;
        for (; end < content.Length; end++)
        {
            var advance = font.Advance(content[end], fontSize);
            maxWidth = Math.Max(maxWidth, width);
            width += advance;
            if (maxRow > 1 && width >= rowWidth)
            {
                rowCount++;
                width = advance;
            }
            if (rowCount > maxRow || maxRow * rowWidth - endWidth < (rowCount - 1) * rowWidth + width)
                break;
        }
        if (rowCount == 1)
            maxWidth = width;
        return end == content.Length ? content : content.Beginning(end) + endContent;
    }
}
