/*
 * Fills one row of a balance history from a record and from the one above it, which is used only
 * to decide whether the date bar shows.
 */
namespace Qel.Brenlo;

/// <summary>One change of a balance. The first of each day carries its date.</summary>
public class UIRecordItem : EnhancedScrollerCellView
{
    [Element("HistoryContentBar/Image/DealCommentText")] private Text m_DealCommentText = null!;
    [Element("HistoryContentBar/Image/TimeText")] private Text m_TimeText = null!;
    [Element("HistoryContentBar/Image/DealText")] private Text m_DealText = null!;
    [Element] private Image m_Way = null!;
    [Element] private SceneObject m_DateTimeBar = null!;
    [Element("DateTimeBar/BG/DateText")] private Text m_DateText = null!;

    public void ShowItemView(RecordCoin record, RecordCoin? above)
    {
        WalletParts.ShowChange(m_Way, m_DealText, record, Plain(record.deal));
        m_DealCommentText.Value = record.dealComment ?? "";
        m_TimeText.Value = QelCommon.DataTimeFormat(record.createdAt);
        m_DateText.Value = QelCommon.DataTimeFormat_DDMMYYYY(record.createdAt);
        // The days are compared as formatted text, so m_DateText must be filled first. Two records
        // of one day share the upper one's bar, whatever their times.
        m_DateTimeBar.Active = above is null || QelCommon.DataTimeFormat_DDMMYYYY(above.createdAt) != m_DateText.Value;
    }
}
