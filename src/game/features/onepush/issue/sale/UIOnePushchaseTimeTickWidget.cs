/*
 * Counts down to a time that depends on the state of the issue. ShowTimerView picks the look and
 * its three boxes, then starts the clock; ShowTime picks the caption and the target time from the
 * record, and Show writes them. The state and the boxes are kept between calls, so ShowTimerView
 * has to come before any ShowTime.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>Counts down to the start of the sale, to its end, or to the issue after a cancelled one.</summary>
public class UIOnePushchaseTimeTickWidget : UIOnePushchaseClockPart
{
    [Element] private SceneObject m_SellContent = null!;
    [Element] private SceneObject m_OtherContent = null!;
    [Element] private Text m_FullPlanTipText = null!;

    private OnePushChaseState mState;

    /// <summary>Hours, minutes and seconds of the look that shows.</summary>
    private Text[] mBoxes = [];

    public static UIOnePushchaseTimeTickWidget? GetTimeTickWidget(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnePushchaseTimeTickWidget>(page, parent);

    public void ShowTimerView(OnePushChaseState state)
    {
        ShowPage();
        mState = state;
        var isSelling = state is OnePushChaseState.NotJoin or OnePushChaseState.Join;
        m_SellContent.Active = isSelling;
        m_OtherContent.Active = !isSelling;
        string[] boxes = isSelling ? ["HourText2", "MinuteText2", "SecondText2"] : ["HourText", "MinuteText", "SecondText"];
        // Has to be done before StartClock, because Show writes to the boxes by index and the
        // array is empty until now.
        mBoxes = Array.ConvertAll(boxes, GetComponentByName<Text>);
        StartClock();
    }

    protected override void ShowTime()
    {
        // Without a record the caption is blank and the boxes show dashes.
        if (Record is not { } record)
            Show("", null);
        else if (mState is OnePushChaseState.NotJoin or OnePushChaseState.Join)
            Show(Say("@OnePushcha_FullPlantoStart"), Until(record.endTime));
        else if (mState == OnePushChaseState.PreSell)
            Show(Say("@OnePushcha_PreSellTime"), Until(record.startTime));
        else if (Until(record.currentStartTime) is { Ticks: >= 0 } left)
            Show(Say("@OnePushcha_NextDrawIn"), left);
        else
        {
            // Reached in the remaining states once the next issue's start has passed: there is
            // nothing left to count, so the widget gives up its space.
            HidePage();
            NotifyHeightChange();
        }
    }

    private void Show(string caption, TimeSpan? left)
    {
        m_FullPlanTipText.Value = caption;
        // A time that has run out becomes null, so the boxes show "--" and no negative numbers.
        // Exactly zero still shows as 00.
        var time = left is { Ticks: >= 0 } ? left : null;
        mBoxes[0].Value = TwoDigits(time?.Hours);
        mBoxes[1].Value = TwoDigits(time?.Minutes);
        mBoxes[2].Value = TwoDigits(time?.Seconds);

        // Five minutes and seven seconds fill the boxes with 00, 05 and 07.
        static string TwoDigits(int? number) => number is null ? "--" : $"{number:00}";
    }
}
