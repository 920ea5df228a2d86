using Corvane;
using Corvane.UI;
using Engine;
using Qel.Protocol;
using static Qel.Brenlo.Phrases;

namespace Qel.Brenlo;

/// <summary>One change of the cash.</summary>
public class UIMyWalleRecordItem : EnhancedScrollerCellView
{
    [Element] private SceneObject m_Background = null!;
    [Element] private Text m_Name = null!;
    [Element] private Text m_Time = null!;
    [Element] private Text m_Number = null!;

    public void ShowItemView(RecordCoin record)
    {
        var isOut = record.tradeType < 0;
        m_Background.Active = dataIndex % 2 == 1;
        (m_Number.Value, m_Number.Color) = ((isOut ? "-" : "+") + Cash(record.deal), WalletParts.ColorOf(isOut));
        m_Name.Value = record.dealComment ?? "";
        m_Time.Value = QelCommon.DataTimeFormat(record.createdAt);
    }
}
