using System.Collections;

namespace Qel.Brenlo;

/// <summary>
/// What the three lists of tasks share: the rows, the news about other players above them, and when the tasks are asked for again.
/// </summary>
public abstract class UITaskListWidget(TaskMenuEnum menu) : UIBaseWidget
{
    [Element] private SceneObject m_NoticeContent = null!;
    [Element("MessageContentMask")] private UIHeadBrocastController mBrocast = null!;

    private UIRewardAdProcessTool? mUIRewardAdProcessTool;

    /// <summary>The rows.</summary>
    protected abstract RecyclingList TaskList { get; }

    /// <summary>How far below the widget's top the rows begin, with the news and without.</summary>
    protected abstract (float WithNews, float WithoutNews) ListTop { get; }

    /// <summary>The strip of news.</summary>
    protected UIHeadBrocastController mUIHeadBrocastController => mBrocast;

    private List<UINewMissionItem> Tasks => MissionDataMgr.GetMissionList(menu)!;

    /// <summary>The height of a task's row, which grows with the lines of its rewards.</summary>
    public static float GetMissionTaskHeight(UINewMissionItem missionItem)
    {
        if (missionItem.IsNeedCaculate)
        {
            missionItem.mRewardContentRowCount = UITaskListItem2.CaculateTaskAwardItemRownCount(missionItem);
            missionItem.IsNeedCaculate = false;
        }
        var lines = missionItem.mRewardContentRowCount;
        return lines * 32 + 99 + (lines - 1) * 12;
    }

    /// <summary>The first row in view that pays cash, for a tutorial to point at.</summary>
    public void GetTaskGuideMoneyTask(out LayoutRect? moneyRow) =>
        moneyRow = TaskList.Rows.OfType<UITaskListItem2>().FirstOrDefault(static row => row.GetIsDollarTask())?.Rect;

    protected override void OnInitialed()
    {
        base.OnInitialed();
        TaskList.Show<UITaskListItem2, UINewMissionItem>(
            () => Tasks, (row, task) => row.ShowItemView(task, OnTaskItemClick), GetMissionTaskHeight);
        mUIRewardAdProcessTool = UIRewardAdProcessTool.BindComponent(this,
            static _ => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseMissionReceive));
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_NoticeContent.Active = !CommonDataMgr.IsVerify();
        TaskList.Rect.SetTop(m_NoticeContent.Active ? ListTop.WithNews : ListTop.WithoutNews);
        ShowBrocastMessage();
    }

    protected override void RegistEventMessage()
    {
        Listen(UIEventUsage.UIGuide_ReflushTaskView, OnUIGuide_ReflushTaskView);
        Listen(UIEventUsage.AppOnlineTimeline, OnAppOnlineTimeline);
        Listen<NewMissionListResponse?, bool>(UIEventUsage.ResponseGetMission, OnResponseGetMissionData);
        Listen(UIEventUsage.UIShareSuccessCallback, OnUIShareSuccessCallback);
        Listen(UIEventUsage.ResponseEmailReflush, OnUIShareSuccessCallback);
        Listen(UIEventUsage.ResponseInviteSuccess, OnUIShareSuccessCallback);
    }

    /// <summary>Who comes back from a task finds the list where he has left it.</summary>
    protected override void OnAfterVisible() => TaskList.Reload(keepPosition: true);

    /// <summary>Queues all news in their order, beginning anywhere.</summary>
    protected virtual void ShowBrocastMessage()
    {
        if (CommonDataMgr.IsVerify() || MissionDataMgr.missionInfo?.Marquess is not { Count: > 0 } news)
            return;
        foreach (var entry in news.BeginningAnywhere())
            mUIHeadBrocastController.ShowMessage(entry, false);
    }

    private static IEnumerator DelayReflushMissionListWhenShareSucces()
    {
        yield return AsyncManager.WaitFor_Second_1;
        MissionMuduleManager.RequestGetMissioinList(false);
    }

    private void OnTaskItemClick(UITaskListItem2 item) =>
        UITaskDaily_NoviceBaseWidget.OnTaskListItemClick(item, TaskList, mUIRewardAdProcessTool);

    /// <summary>When the page chooses its tab anew it shows the list again anyway.</summary>
    private void OnResponseGetMissionData(int messageId, NewMissionListResponse? list, bool isNeedSwitchTable)
    {
        if (!isNeedSwitchTable)
            TaskList.Reload(keepPosition: true);
    }

    private void OnUIGuide_ReflushTaskView(int messageId) => TaskList.Reload();

    private void OnUIShareSuccessCallback(int messageId) => StartCoroutine(DelayReflushMissionListWhenShareSucces());

    /// <summary>The task that waits for it may stand on another tab.</summary>
    private static void OnAppOnlineTimeline(int messageId)
    {
        if (MissionDataMgr.AllTasks.Any(static task => task.MissionItem is { Type: MissionType.Online, status: MissionStatus.Init }))
            Inquiry.SendQuietly(static () => MissionMuduleManager.RequestGetMissioinList(false));
    }
}
