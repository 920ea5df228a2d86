/*
 * Fills one row of the summary from a MatchCaseContentInfo: first the text of the minute, then
 * both sides through ShowSide. An event shows the side of its team and hides the other; half-time
 * hides both.
 */
namespace Qel.Brenlo;

/// <summary>An event of the summary: its minute in the middle, icon and players on the side of their team.</summary>
public class UIMatchSummaryItem : EnhancedScrollerCellView
{
    private const string suffix = "...";
    private const float S_NameWidth = 260;

    [Element] private Text m_HomeCasePlayerInfo = null!;
    [Element] private Text m_AwayCasePlayerInfo = null!;
    [Element] private Image m_HomeCaseIcon = null!;
    [Element] private Image m_AwayCaseIcon = null!;
    [Element] private Text m_CaseTime = null!;

    public void ShowMatchCaseItem(MatchCaseContentInfo content)
    {
        var isHalfTime = content.Stage == MatchStage.RegularTimeHalfTime;
        // The first arm that fits wins. In the first half minute 44 reads "44" and 45 reads "45+";
        // in the second half 89 reads "89" and 90 reads "90+".
        m_CaseTime.Value = content switch
        {
            _ when isHalfTime => Say("@HTTxt"),
            { Stage: MatchStage.RegularTimeFirstHalf, CaseMinute: > 44 } => "45+",
            { Stage: MatchStage.RegularTimeSecondHalf, CaseMinute: > 89 } => "90+",
            _ => $"{content.CaseMinute}",
        };
        ShowSide(m_HomeCasePlayerInfo, m_HomeCaseIcon, !isHalfTime && content.IsHome);
        ShowSide(m_AwayCasePlayerInfo, m_AwayCaseIcon, !isHalfTime && !content.IsHome);

        void ShowSide(Text players, Image icon, bool isShown)
        {
            players.Object.Active = icon.Object.Active = isShown;
            if (!isShown)
                return;

            // The names come joined by line breaks. Each is shortened on its own, so a long first
            // name doesn't cost the second one its line.
            players.Value = string.Join(
                '\n', content.PlayerInfo.Split('\n').Select(name => UIHelper.ControlTextLength(players, name, S_NameWidth, suffix)));
            icon.Sprite = content.CaseIcon;
            // Must follow the sprite, because the native size is taken from it.
            icon.UseNativeSize();
        }
    }
}
