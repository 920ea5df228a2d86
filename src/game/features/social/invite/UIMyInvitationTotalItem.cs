/*
 * Fills a row of the earnings list with the title, time and sum of one record.
 */
namespace Qel.Brenlo;

/// <summary>A sum that inviting has earned.</summary>
public class UIMyInvitationTotalItem : EnhancedScrollerCellView
{
    [Element] private Graphic m_Stripe = null!;
    [Element] private Text m_DescriptionText = null!;
    [Element] private Text m_TimeText = null!;
    [Element] private Text m_MoneyText = null!;

    public void ShowItemView(MoneyReocrdModel record)
    {
        // Rows 0, 2 and 4 carry the stripe, so dataIndex must be set before this runs.
        m_Stripe.Enabled = dataIndex % 2 == 0;
        m_DescriptionText.Tags = false;
        m_DescriptionText.Value = record.title ?? "";
        m_TimeText.Value = QelCommon.DataTimeFormat(record.createdAt);
        m_MoneyText.Value = $"+$ {QelCommon.HandleCurrencyDisplay(record.money, 2)}";
    }
}
