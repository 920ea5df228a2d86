using Corvane.UI;
using Engine;

namespace Qel.Brenlo;

/// <summary>A past draw of Super 5 Ball.</summary>
public class UISuperBallResultsItem : EnhancedScrollerCellView
{
    [Element] private Text m_TimeText = null!;
    [Element] private Text m_DrawText = null!;
    [Element] private SceneObject m_NumbersPanel = null!;

    public void InitInfo(LotySimpleIssueModel draw)
    {
        (m_TimeText.Value, m_DrawText.Value) = (LotteryTimes.DrawTime(draw.openTime), LotteryTimes.IssueLine(draw.issue));
        m_NumbersPanel.WriteDraw(draw.openCode);
    }
}
