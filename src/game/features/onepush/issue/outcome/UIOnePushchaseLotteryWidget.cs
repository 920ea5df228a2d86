/*
 * Shows the time left until an issue's draw, which ShowLotteryView sets before it starts the clock
 * and a state message may move while the clock runs.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>Counts down to the draw of an issue that is sold out.</summary>
public class UIOnePushchaseLotteryWidget : UIOnePushchaseClockPart
{
    [Element] private Text m_TimeText = null!;
    [Element] private Button m_RulersButton = null!;
    [Element] private Text m_RulersButtonText = null!;

    private long mOpenTime;

    public static UIOnePushchaseLotteryWidget? GetLotteryView(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnePushchaseLotteryWidget>(page, parent);

    public void ShowLotteryView(long openTime)
    {
        ShowPage();
        mOpenTime = openTime;
        FitTo(m_RulersButton.Rect, m_RulersButtonText);
        StartClock();
    }

    protected override void RegisterButtonEvent() => m_RulersButton.Clicked += UIOnePushchaseHelpPopWindow.RequestRuleView;

    /// <summary>
    /// Without a record the time already held is kept.
    /// </summary>
    protected override void RegistEventMessage() =>
        Listen(UIEventUsage.UINotifyOnepushIssuseStateChange, _ => mOpenTime = Record?.openTime ?? mOpenTime);

    /// <summary>
    /// Two hours and five minutes read 02:05, four minutes and nine seconds 04:09; at zero or past
    /// it, dashes stand instead.
    /// </summary>
    protected override void ShowTime() =>
        m_TimeText.Value = Until(mOpenTime) is { Ticks: > 0 } left ? left.ToString(left.TotalHours >= 1 ? @"hh\:mm" : @"mm\:ss") : "--:--";
}
