namespace Qel.Brenlo;

/// <summary>A product's title, at whose beginning the number of the issue sits as a badge.</summary>
internal static class IssueHeading
{
    /// <summary>Shows both, and says how high they are.</summary>
    public static float Show(Text titleText, UIGradient badge, Text badgeText, string title, long issue, bool isCancelled)
    {
        badgeText.Value = Say("@OnePushcha_historyNumber", issue == 0 ? "" : $"{issue}");
        var (letters, top, bottom) = isCancelled ? ("#8a74b7", "#341E48", "#341E48") : ("#b9dd64", "#76a705", "#38561f");
        badgeText.Color = ColorExpand.HtmToColor(letters);
        badge.m_color1 = ColorExpand.HtmToColor(top);
        badge.m_color2 = ColorExpand.HtmToColor(bottom);
        badge.Rect.SetSizeDataX(badgeText.PreferredWidth + 20);

        var blanks = QelCommon.GetTextStringOfLength(titleText, badge.Rect.Size.X + 15, out _);
        titleText.Value = QelCommon.TruncationText(titleText, blanks + title, 2, out var rows);
        return rows == 1 ? 70 : 110;
    }
}
