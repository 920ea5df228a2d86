/*
 * Fills one row of the cash history, leaving arrow, sign and colour to WalletParts.ShowChange,
 * which takes the direction from tradeType.
 */
namespace Qel.Brenlo;

/// <summary>One change of the cash.</summary>
public class UIMyWalleRecordItem : EnhancedScrollerCellView
{
    [Element] private SceneObject m_Background = null!;
    [Element] private Image m_Way = null!;
    [Element] private Text m_Name = null!;
    [Element] private Text m_Time = null!;
    [Element] private Text m_Number = null!;

    public void ShowItemView(RecordCoin record)
    {
        // Every second row gets the background: index 0 goes without, 1 has it.
        m_Background.Active = dataIndex % 2 == 1;
        WalletParts.ShowChange(m_Way, m_Number, record, Cash(record.deal));
        m_Name.Value = record.dealComment ?? "";
        m_Time.Value = QelCommon.DataTimeFormat(record.createdAt);
    }
}
