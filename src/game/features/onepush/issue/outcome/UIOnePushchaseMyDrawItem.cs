/*
 * Fills one row of the purchase list and works out its height before it is drawn.
 */
namespace Qel.Brenlo;

/// <summary>One purchase of the player with its numbers, three to a line.</summary>
public class UIOnePushchaseMyDrawItem : EnhancedScrollerCellView
{
    private const int PerLine = 3;

    [Element("DateTimeText")] private Text m_txtDateTimeText = null!;
    [Element("ExpandContent/NumberText")] private Text m_txtNumberText = null!;

    /// <summary>
    /// Rounds up to whole lines: seven numbers need (7 + 2) / 3 = 3 lines, so 172; none still count
    /// as one line, so 104.
    /// </summary>
    public static float GetItemHeight(TreasureBuyNoes purchase) =>
        Math.Max(1, ((purchase.buyNoes?.Count ?? 0) + PerLine - 1) / PerLine) * 34 + 70;

    public void ShowItemView(TreasureBuyNoes purchase)
    {
        m_txtDateTimeText.Value = QelCommon.DataTimeFormat(purchase.buyTime);
        var lines = (purchase.buyNoes ?? []).Chunk(PerLine).Select(static line => string.Join(',', line));
        m_txtNumberText.Value = string.Join("," + Environment.NewLine, lines);
    }
}
