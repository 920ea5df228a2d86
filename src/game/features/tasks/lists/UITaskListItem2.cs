/*
 * Draws one row of a task list and keeps its clocks running. ShowItemView fills the row from a
 * task, and OnFrame then refreshes the remaining time once a second, along with the button of
 * those tasks whose state depends on time. LineUp works out the places of the rewards and is
 * shared by drawing, counting lines and looking for cash, so the three agree.
 * ShowOrUpdateTaskState chooses the button's look, and for video tasks it also writes the status
 * that the press handler reads later.
 */
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>A task in a list: its name, rewards and progress, and a button whose look says what a press will do.</summary>
public class UITaskListItem2 : EnhancedScrollerCellView
{
    private const float S_LineWidth = 470;
    private const float S_AwardGap = 50;
    private const float S_LineStep = 44;
    private static readonly Color S_CompletedColor = ColorExpand.ColorFromRGB(0x8A5FC4);

    [Element("RightContent/StatuButton")] private Button m_btnStatuButton = null!;
    [Element("RightContent/StatuButton/StatuImage")] private Image m_imgStatuButton = null!;
    [Element("RightContent/StatuButton/StatuButtonText")] private Text m_txtStatuButtonText = null!;
    [Element("RightContent/StatuButton/LockIock")] private SceneObject m_goLockIock = null!;
    [Element("RightContent/Progress/exp")] private Image m_imgExp = null!;
    [Element("RightContent/Progress/progress")] private Text m_txtProgress = null!;
    [Element("TaskIcon")] private Image m_imgTaskIcon = null!;
    [Element("TaskName")] private Text m_txtTaskName = null!;
    [Element("TaskName/TimeState")] private LayoutRect m_rtfTimeState = null!;
    [Element("TaskName/TimeState/Time")] private Text m_txtTime = null!;
    [Element("TaskAwardParent")] private SceneObject m_rtfTaskAwardParent = null!;

    private Action<UITaskListItem2>? mOnItemClickCallback;
    /// <summary>
    /// The sprite that the button image holds now, so that the refresh each second does not load
    /// the same one again.
    /// </summary>
    private string? mShownButton;
    private long mShownSecond;

    /// <summary>The task that it shows.</summary>
    public UINewMissionItem? mNewMissionItem { get; private set; }

    /// <summary>How many lines the rewards of a task take.</summary>
    public static int CaculateTaskAwardItemRownCount(UINewMissionItem data) =>
        LineUp(data.MissionItem).Select(static award => award.Place.Y).DefaultIfEmpty().Distinct().Count();

    /// <summary>What is left of a task's time, in the two or three largest units.</summary>
    public static string TimeLeftText(TimeSpan left) =>
        left.TotalDays > 1 ? $"{left.Days}{Say("@super_lotto_day")} {left.Hours:D2}:{left.Minutes:D2}"
        : left.TotalHours > 1 ? $"{(int)left.TotalHours:D2}:{left.Minutes:D2}"
        : $"{(int)left.TotalMinutes:D2}-{left.Seconds:D2}";

    /// <summary>Shows a task; the callback gets the presses of its button.</summary>
    public void ShowItemView(UINewMissionItem missionItem, Action<UITaskListItem2>? clickCallback)
    {
        // Set before anything is drawn, since the button and OnFrame work on whatever task is
        // stored here.
        mNewMissionItem = missionItem;
        mOnItemClickCallback = clickCallback;
        var task = missionItem.MissionItem;
        CreateAndShowTaskAwardItems(task);
        m_imgTaskIcon.ShowSprite(TaskIcons.Of(task));
        m_txtTaskName.Value = task.title ?? "";
        // The clock stands 8 units behind the name, so the name must be set before it is measured.
        // A name 200 wide puts it at 208.
        m_rtfTimeState.Position = new Vector2(m_txtTaskName.PreferredWidth + 8, 0);
        m_txtProgress.Value = $"{task.currentValue}/{task.tragetValue}";
        // The cast keeps the fraction, so 3 of 4 fills 0.75 of the bar. A target of 0 is taken as
        // 1 to avoid dividing by zero.
        m_imgExp.FillAmount = task.currentValue / (float)Math.Max(1, task.tragetValue);
        m_goLockIock.Active = (task.isLock == 1 || task.missionIsLock == 1) && !CommonDataMgr.IsVerify();
        // Lock and label take the same place on the button. This line reads the lock's state and
        // so has to follow the one that sets it.
        m_txtStatuButtonText.Object.Active = !m_goLockIock.Active;
        ShowOrUpdateTaskState(task);
        ShowEndTime(task);
    }

    /// <summary>Whether cash is among the rewards that it shows.</summary>
    public bool GetIsDollarTask() =>
        mNewMissionItem is { } shown && LineUp(shown.MissionItem).Any(static award => award.Model.ItemId == BusiType.Dollar);

    protected override void OnCreated()
    {
        base.OnCreated();
        // Added once, at creation. The callback is looked up at the moment of the press, so the
        // row can be given another task without adding a handler again.
        m_btnStatuButton.Clicked += () => mOnItemClickCallback?.Invoke(this);
    }

    /// <summary>Its clocks go by whole seconds.</summary>
    protected override void OnFrame()
    {
        var second = DateTime_Ex.UtcNowToTimestamp_Second();
        // Frames within the same second stop here. Without a task the second is not noted, so a
        // task that arrives is handled in the very next frame.
        if (second == mShownSecond || mNewMissionItem?.MissionItem is not { } task)
            return;
        mShownSecond = second;
        ShowEndTime(task);
        // Only these two types have a button that changes with time alone; the others wait for new
        // data.
        if (task.Type is MissionType.Online or MissionType.WatchAdvert)
            ShowOrUpdateTaskState(task);
    }

    /// <summary>The rewards side by side, in as many lines as they need. Review mode shows no cash.</summary>
    private static IEnumerable<(MissionViewItemModel Model, Vector2 Place, float Width)> LineUp(NewMissionItem task)
    {
        // Widths of 200, 200 and 150 give places (0, 0), (250, 0) and (0, -44): the third would
        // start at 500 and end at 650, beyond the 470 of a line.
        var next = Vector2.Zero;
        foreach (var model in task.PrizeItems.Where(static model => model.ItemId != BusiType.Dollar || !CommonDataMgr.IsVerify()))
        {
            var width = UITaskListItemAwardItem.WidthOf(model);
            // The first reward of a line never wraps, even if it is wider than the line; otherwise
            // an empty line would come before it.
            if (next.X > 0 && next.X + width > S_LineWidth)
                next = new Vector2(0, next.Y - S_LineStep);
            yield return (model, next, width);
            next.X += width + S_AwardGap;
        }
    }

    private void CreateAndShowTaskAwardItems(NewMissionItem task)
    {
        // Made into a list because it is needed twice, for the number of cells and for their
        // places.
        var awards = LineUp(task).ToList();
        // Anchors and pivot go to the top left corner, (0, 1), from which LineUp measures: x to
        // the right, and y downwards as negative numbers.
        UIDynamicListHelper.GetMatchUIItems(m_rtfTaskAwardParent, awards.Count, PathDefine.UITaskListItemAwardItemPath,
            static cell => cell.Rect.AnchorMin = cell.Rect.AnchorMax = cell.Rect.Pivot = Vector2.UnitY);
        foreach (var ((model, place, width), cell) in awards.Zip(m_rtfTaskAwardParent.Children))
        {
            cell.Rect.Position = place;
            cell.Rect.SetSizeDataX(width);
            cell.GetOrAdd<UITaskListItemAwardItem>().ShowItemView(model);
        }
    }

    private void ShowOrUpdateTaskState(NewMissionItem task)
    {
        // The order matters. A video task must be caught before Done, as it is Done whenever it
        // may be watched and should then offer the video, not the reward. An online task comes
        // after Done, so it counts down only until it is fulfilled.
        switch (task)
        {
            case { status: MissionStatus.Receive }: ShowButton("@completed", null); break;
            case { Type: MissionType.WatchAdvert }: ShowVideoWait(task); break;
            case { status: MissionStatus.Done }: ShowButton("@collectTxt", SpritePathDefine.BigButton_jinseSpritePath); break;
            case { Type: MissionType.Online }: ShowOnlineWait(); break;
            case { clickType: ClickType.None }: ShowButton("", null); break;
            case { clickType: ClickType.WatchAdvert }: ShowButton("@TaskWatchADTitle", SpritePathDefine.BigButton_ziseSpritePath); break;
            default: ShowButton("@onGo", SpritePathDefine.BigButton_ziseSpritePath); break;
        }
    }

    /// <summary>The task counts as done while its video may be watched, so that a press plays it.</summary>
    private void ShowVideoWait(NewMissionItem task)
    {
        var wait = MissionDataMgr.missionInfo?.advertNextSeconds ?? 0;
        // With a wait of 60 and a video 20 seconds ago, 40 are left and the button is grey; at 60
        // seconds 0 are left and it still waits, and at 61 it is ready. More left than the whole
        // wait means that the clock stands before the noted time, and this counts as ready too.
        var left = wait - (DateTime_Ex.UtcNowToTimestamp_Second() - MissionDataMgr.mGetWatchAdTime);
        var isReady = wait == 0 || left < 0 || left > wait;
        // Replaces the status in the task itself, which OnTaskListItemClick reads at a press. A
        // task already taken does not get here, so its status is kept.
        task.status = isReady ? MissionStatus.Done : MissionStatus.Init;
        if (isReady)
            ShowButton("@TaskWatchADTitle", SpritePathDefine.BigButton_ziseSpritePath);
        else
            ShowButton(Minutes(left) + "\"", SpritePathDefine.ButtonHuiseSpritePath);
    }

    private void ShowOnlineWait()
    {
        var online = AppOnlineStateController.S_Instance;
        var left = (int)online.mOnLineTimeTicked;
        // Until the earlier online time has been loaded the number means nothing yet, so a
        // placeholder stands on a grey button.
        if (!online.mIsInitialedLastOnlineTime)
            ShowButton("--:--", SpritePathDefine.ButtonHuiseSpritePath);
        else if (left >= 1)
            ShowButton(Minutes(left), SpritePathDefine.ButtonHuiseSpritePath);
        else
            ShowButton("@onGo", SpritePathDefine.BigButton_ziseSpritePath);
    }

    /// <summary>Without a picture only its label shows; a grey one waits.</summary>
    private void ShowButton(string label, string? picture)
    {
        m_txtStatuButtonText.Value = UIPageHelpUtility.TextOf(label);
        m_txtStatuButtonText.Color = picture is null ? S_CompletedColor : ColorDefine.SWhiteColor;
        // Grey is the only look that blocks presses. A completed task still takes them, but the
        // click handler does nothing for it.
        m_btnStatuButton.Interactable = picture != SpritePathDefine.ButtonHuiseSpritePath;
        m_imgStatuButton.Object.Active = picture is not null;
        // Hiding the image leaves its sprite in place, so mShownButton stays true and the same
        // picture can come back without loading.
        if (picture is null || picture == mShownButton)
            return;
        mShownButton = picture;
        m_imgStatuButton.ShowSprite(picture);
    }

    private void ShowEndTime(NewMissionItem task)
    {
        var left = task.EndAt - DateTime_Ex.UtcNowToTimestamp_Second();
        // Tasks without time left show no clock, and the text is not touched.
        m_rtfTimeState.Object.Active = left > 0;
        if (left <= 0)
            return;
        // 90061 seconds read as 1 day and "01:01", 3661 seconds as "01:01" in hours and minutes,
        // and 59 seconds as "00-59" with a dash.
        m_txtTime.Value = TimeLeftText(TimeSpan.FromSeconds(left));
        // Measured after the new text is set, so the box grows and shrinks with it; 35 units are
        // added to the text's width.
        m_rtfTimeState.SetSizeDataXY(m_txtTime.PreferredWidth + 35, 45);
    }
}
