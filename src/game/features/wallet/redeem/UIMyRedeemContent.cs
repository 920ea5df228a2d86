/*
 * Shows one exchange record as a picture, a name and a time; the list in UIMyRedeemListPopup fills
 * its rows through ShowItemView, and a missing name becomes an empty text.
 */
namespace Qel.Brenlo;

/// <summary>A good that was redeemed.</summary>
public class UIMyRedeemContent : EnhancedScrollerCellView
{
    [Element("BG/Icon")] private NetImage m_IconImg = null!;
    [Element("BG/description")] private Text m_NameText = null!;
    [Element("BG/time")] private Text m_Time = null!;

    public void ShowItemView(ExchangeRecordInfo record)
    {
        m_IconImg.ShowPicture(record.toItemPic, m_IconImg.Rect.Size.X);
        m_NameText.Value = record.toItemName ?? "";
        m_Time.Value = QelCommon.DataTimeFormat(record.time);
    }
}
