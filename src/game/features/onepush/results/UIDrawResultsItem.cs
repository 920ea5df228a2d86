/*
 * Fills one row of the results list from a purchase order. UIDrawResultsPage calls ShowItemView
 * for each row it shows and decides there whether the line below is drawn, since the row does not
 * know its own place in the list.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>A purchase on the page of results, with its time as the server has written it.</summary>
public class UIDrawResultsItem : EnhancedScrollerCellView
{
    [Element("PlayerNameText")] private Text m_txtPlayerNameText = null!;
    [Element("ParticipantNumber")] private Text m_txtParticipantNumber = null!;
    [Element("ParticipantTime")] private Text m_txtParticipantTime = null!;
    [Element("UnderLineImage")] private SceneObject m_goUnderLineImage = null!;
    [Element("Avatar/Avatar")] private NetImage m_circleImageAvatar = null!;
    [Element("Avatar/Farme")] private NetImage m_imgFarme = null!;
    [Element("Avatar/Crown")] private SceneObject m_imgCrown = null!;
    [Element("Avatar/Farme/Lv")] private Image m_imgLv = null!;

    public void ShowItemView(TreasureOpenDetailOrder data, bool isShowLine)
    {
        m_goUnderLineImage.Active = isShowLine;
        // A missing name or time becomes an empty text, so that a row used again does not go on
        // showing what an earlier order left there.
        m_txtPlayerNameText.Value = data.username ?? "";
        m_txtParticipantTime.Value = data.utcDate ?? "";
        m_txtParticipantNumber.Value = TicketsInGold(data.buyNum);
        ShowPortrait(m_circleImageAvatar, m_imgFarme, m_imgCrown, data.avatar, data.avatarFrame, data.userIdentity);
        m_imgLv.ShowLevel(data.level);
    }
}
