/*
 * Lets the player scroll an hour wheel and a minute wheel, then requests a sign-in reminder for
 * that time. Fill gives each wheel its numbers and handlers whenever the window becomes visible,
 * and SelectMiddle restyles the rows as a wheel moves. The chosen time is not stored: confirming
 * reads it again from the rows' positions. A successful request raises UIOnSelectNoticeTaskTime,
 * which UITaskSignInWidget hears to turn its switch on.
 */
namespace Qel.Brenlo;

/// <summary>Two wheels that set the hour and the minute of the daily reminder. They open on eight o'clock.</summary>
public class UITaskNoticeChooseTimePopWindow : UIBasePopWindow
{
    [Element] private Button m_CloseButton = null!;
    [Element] private Button m_ConfirmButton = null!;
    [Element("HourTickScroller")] private VerticalLoopCircle mHourScrollTimer = null!;
    [Element("MinuteTickScroller")] private VerticalLoopCircle mMinuteScrollTimer = null!;

    /// <summary>Opens it.</summary>
    public static UITaskNoticeChooseTimePopWindow? ShowPopWindow(bool isBelongCurPage) =>
        UIPageManager.ShowPopWindow<UITaskNoticeChooseTimePopWindow>(
            NameDefine.UITaskNoticeChooseTimePopWindowName, PathDefine.UITaskNoticeChooseTimePopWindowPath, isBelongCurPage);

    protected override void OnInitialed()
    {
        base.OnInitialed();
        var row = ResourcesManagerUtility.LoadAssetSync<SceneObject>(PathDefine.UITaskNoviceTimerItemPath, rectTransform, null);
        mHourScrollTimer.initialed(row?.mLoadAssetInstance);
        mMinuteScrollTimer.initialed(row?.mLoadAssetInstance);
    }

    protected override void RegisterButtonEvent()
    {
        m_CloseButton.Clicked += () => UIPageManager.HidePopwindow(this);
        m_ConfirmButton.Clicked += OnConfirmButtonClick;
    }

    /// <summary>The third number of each wheel stands in its middle.</summary>
    protected override void OnAfterVisible()
    {
        Fill(mHourScrollTimer, first: 6, count: 24);
        Fill(mMinuteScrollTimer, first: 58, count: 60);
    }

    private static void Fill(VerticalLoopCircle wheel, int first, int count)
    {
        wheel.OnItemShowAct = (row, entry) =>
        {
            // Wraps negative indexes too, since % keeps the sign in C#. On the minute wheel index
            // 2 gives 60 % 60 = 0; on the hour wheel index -7 gives -1, which becomes 23.
            var number = ((first + entry.DataIndex) % count + count) % count;
            row.Object.GetOrAdd<UITaskNoviceTimerItem>().ShowItemView(number);
        };
        wheel.OnItemMovingAct = () => SelectMiddle(wheel);
        wheel.RefillData(count, 0);
        // ShowItemView draws each row as not chosen, so the middle one has to be marked again
        // after a refill.
        SelectMiddle(wheel);
    }

    /// <summary>Marks the row that is nearest to the wheel's middle, and gives its number.</summary>
    private static int SelectMiddle(VerticalLoopCircle wheel)
    {
        var rows = wheel.Object.Below<UITaskNoviceTimerItem>(withInactive: false).ToList();
        // Only active rows compete. With none, MinBy gives null and the method returns 0.
        var middle = rows.MinBy(row => Math.Abs(row.Rect.WorldPosition.Y - wheel.Rect.WorldPosition.Y));
        foreach (var row in rows)
            row.SetTimerSelected(row == middle);
        return middle?.Number ?? 0;
    }

    private void OnConfirmButtonClick()
    {
        var hour = SelectMiddle(mHourScrollTimer);
        var minute = SelectMiddle(mMinuteScrollTimer);
        MissionMuduleManager.RequestSignNotice(hour, minute, error =>
        {
            Tell(error?.message);
            // After an error the window stays open with both wheels as they were, so the player
            // can confirm again.
            if (error is not null)
                return;
            EventTrigger.TriggerMessage((int)UIEventUsage.UIOnSelectNoticeTaskTime, hour, minute);
            UIPageManager.HidePopwindow(this);
        });
    }
}
