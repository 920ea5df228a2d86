/*
 * Fills one result row: the line's numbers marked against the draw, its match count and its
 * coloured prize. The draw comes already parsed, the line still as its code.
 */
namespace Qel.Brenlo;

/// <summary>A checked Super Pick line.</summary>
public class UISupperPickCheckResultItem : EnhancedScrollerCellView
{
    [Element] private SceneObject m_NumberPanel = null!;
    [Element] private Text m_Prize = null!;
    [Element] private Text m_MatchCount = null!;

    public void ShowPickCheckResult(LotyNumsResult result, List<int> draw)
    {
        m_NumberPanel.ShowPickHits(result.openCode, draw);
        m_MatchCount.Value = $"{Say("@lotto_dialog_matchs_text")}{result.matches}";
        m_Prize.Value = $"{Say("@pick_award_list_option3")}:<color=#FFD200>{QelCommon.ConverDoubleToIntN0(result.prize)}</color>";
    }
}
