using Corvane.UI;
using Engine;

namespace Qel.Brenlo;

/// <summary>A past draw of Super Pick.</summary>
public class UISuperPickHistoryItem : EnhancedScrollerCellView
{
    [Element] private Text m_TimeText = null!;
    [Element] private Text m_DrawText = null!;
    [Element] private SceneObject m_NumbersPanel = null!;

    public void Show(LotySimpleIssueModel draw)
    {
        (m_TimeText.Value, m_DrawText.Value) = (QelCommon.DataTimeFormat_DDMMYYYY(draw.openTime), LotteryTimes.Local(draw.openTime, "HH:mm"));
        m_NumbersPanel.ShowDrawnBalls(SuperPickDataMgr.NumbersOf(draw.openCode));
    }
}
