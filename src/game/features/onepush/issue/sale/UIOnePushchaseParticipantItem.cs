/*
 * Fills one row of the buyers' list from a purchase: name, time, number of tickets, portrait and
 * level.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>A purchase in the list of buyers.</summary>
public class UIOnePushchaseParticipantItem : EnhancedScrollerCellView
{
    [Element] private NetImage m_PlayerIcon = null!;
    [Element] private NetImage m_PlayerFrame = null!;
    [Element("PlayerFrame/Crown")] private SceneObject m_Crown = null!;
    [Element("PlayerFrame/Lv")] private Image m_Lv = null!;
    [Element] private Text m_PlayerNameText = null!;
    [Element] private Text m_ParticipantTime = null!;
    [Element] private Text m_DateTimeText = null!;
    [Element] private SceneObject m_UnderLineImage = null!;

    /// <summary>
    /// The list reuses its rows, so each call writes all the fields, even an empty name. A field
    /// left out here would keep the value of the buyer shown before.
    /// </summary>
    public void ShowItemView(TreasureBuyerInfo buyer, bool isShowLine)
    {
        m_UnderLineImage.Active = isShowLine;
        m_PlayerNameText.Value = buyer.username ?? "";
        m_DateTimeText.Value = QelCommon.DataTimeFormat(buyer.buyTime);
        m_ParticipantTime.Value = TicketsInGold(buyer.buyNum);
        ShowPortrait(m_PlayerIcon, m_PlayerFrame, m_Crown, buyer.avatar, buyer.avatarFrame, buyer.userIdentity);
        m_Lv.ShowLevel(buyer.level);
    }
}
