namespace Qel.Brenlo;

/// <summary>The player's tasks in the order they are shown, the state of his sign-in, and what a video or share under way is for.</summary>
public sealed class MissionDataMgr : Single<MissionDataMgr>
{
    static MissionDataMgr()
    {
        PlayerEnd.Resets(typeof(MissionDataMgr));
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.NotifySystemShareComplete, OnNotifySystemShareComplete);
    }

    public MissionDataMgr() => PlayerEnd.Resets(this);

    /// <summary>The tasks of a player's first days.</summary>
    public static List<UINewMissionItem> missionNoviceList { get; } = [];

    /// <summary>The tasks of today.</summary>
    public static List<UINewMissionItem> missioniDaysList { get; } = [];

    /// <summary>The tasks that last.</summary>
    public static List<UINewMissionItem> missionGrowsList { get; } = [];

    /// <summary>The tasks of all tabs.</summary>
    public static IEnumerable<UINewMissionItem> AllTasks => [.. missionNoviceList, .. missioniDaysList, .. missionGrowsList];

    /// <summary>The whole last answer, with the news about other players.</summary>
    public static NewMissionListResponse? missionInfo { get; private set; }

    /// <summary>The state of the daily sign-in.</summary>
    public static LoginSignInfo? LoginSignInfo { get; private set; }

    /// <summary>The reward of the last share.</summary>
    public static ShareResponse shareResponseData { get; private set; } = new();

    /// <summary>The record of the task whose reward a video would double.</summary>
    public static int mCurReceiveTaskId { get; set; }

    /// <summary>The task that a video would unlock.</summary>
    public static int mCurUnlockTaskId { get; set; }

    /// <summary>Its <see cref="MissionTimeType"/>.</summary>
    public static int mCurUnlockTimeType { get; set; }

    /// <summary>From when the wait for the next video task counts, in Unix seconds.</summary>
    public static long mGetWatchAdTime { get; set; }

    /// <summary>What the share that the phone is making is for.</summary>
    public static ShareType mCulShareType { get; private set; } = ShareType.CommonShare;

    /// <summary>The list that the task page shows.</summary>
    public TaskMenuEnum mCurTaskTypeEnum { get; private set; } = TaskMenuEnum.None;

    private static bool mCulIsGetReward { get; set; }
    private static bool mCulIsRequestMissionShare { get; set; }
    private static bool mCulIsOfEarnings { get; set; }

    /// <summary>The file of the last picture that shows what the player has earned or won.</summary>
    public static string? mEarningsPicture { get; set; }

    /// <summary>The tasks of a tab; none for no tab.</summary>
    public static List<UINewMissionItem>? GetMissionList(TaskMenuEnum menu) => menu switch
    {
        TaskMenuEnum.Novice => missionNoviceList,
        TaskMenuEnum.Daily => missioniDaysList,
        TaskMenuEnum.Growth => missionGrowsList,
        _ => null,
    };

    /// <summary>Takes new lists over. An empty answer leaves the old ones.</summary>
    public static void SavaMission(NewMissionListResponse? mission)
    {
        missionInfo = mission;
        if (mission is null)
            return;
        UpdareSignInInfor(mission.signInfo);
        mGetWatchAdTime = DateTime_Ex.UtcNowToTimestamp_Second();
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponeReflushSignInfor);
        TransferMissionList(mission.NewUser, missionNoviceList);
        TransferMissionList(mission.Day, missioniDaysList);
        TransferMissionList(mission.Grow, missionGrowsList);
    }

    /// <summary>Replaces the state of the sign-in, also by none.</summary>
    public static void UpdareSignInInfor(LoginSignInfo? signInfo) => LoginSignInfo = signInfo;

    /// <summary>Whether a tab has something to take, a day that is not signed in included, and whether it has a new task.</summary>
    public static void CheckTaskState(TaskMenuEnum menuEnum, out bool isCanReceive, out bool isContainNew)
    {
        isCanReceive = false;
        isContainNew = false;
        if (GetMissionList(menuEnum) is not { Count: > 0 } tasks || (menuEnum == TaskMenuEnum.Novice && !OauthDataMgr.CheckIfNovice()))
            return;
        isContainNew = tasks.Exists(static task => task.MissionItem.isNew != 0);
        isCanReceive = tasks.Exists(static task => task.MissionItem is { status: MissionStatus.Done, Type: not MissionType.WatchAdvert })
            || (menuEnum != TaskMenuEnum.Growth && LoginSignInfo is not { todaySign: 1 });
    }

    /// <summary>Forgets the tasks and which of them were shown.</summary>
    public static void ClearData()
    {
        missionInfo = null;
        missionNoviceList.Clear();
        missioniDaysList.Clear();
        missionGrowsList.Clear();
        S_Instance.SetTaskType(TaskMenuEnum.None);
    }

    /// <summary>Keeps what the share that begins now is for, and what is reported once the phone has made it.</summary>
    public static void SaveShareType(ShareType shareType, bool isGetReward, bool isRequestMissionShare, bool isOfEarnings)
    {
        mCulShareType = shareType;
        mCulIsGetReward = isGetReward;
        mCulIsRequestMissionShare = isRequestMissionShare;
        mCulIsOfEarnings = isOfEarnings;
    }

    /// <summary>Keeps the reward of a share, and how many more will pay today.</summary>
    public static void SaveShareResponse(ShareResponse response)
    {
        CommonDataMgr.UpdateShareCount(response.shareCount);
        shareResponseData = response;
    }

    /// <summary>Notes the tab that shows.</summary>
    public void SetTaskType(TaskMenuEnum menu) => mCurTaskTypeEnum = menu;

    /// <summary>Whether the task page has to choose its tab anew.</summary>
    public bool IsNeedSwitchMenu() =>
        mCurTaskTypeEnum == TaskMenuEnum.None || (mCurTaskTypeEnum == TaskMenuEnum.Novice && !OauthDataMgr.CheckIfNewUser());

    private static void TransferMissionList(List<NewMissionItem>? sources, List<UINewMissionItem> target)
    {
        target.Clear();
        target.AddRange((sources ?? []).Select(static task => new UINewMissionItem(task)));
        HideSpericalTask(target);
        SortMission(target);
    }

    /// <summary>Takes out the tasks that lead to what is switched off.</summary>
    private static void HideSpericalTask(List<UINewMissionItem> list)
    {
        if (CommonDataMgr.IsVerify())
            list.RemoveAll(static task => IsHiddenInReview(task.MissionItem));
        if (CommonDataMgr.IsRedeemStoreClose())
            list.RemoveAll(static task => task.MissionItem.clickType == ClickType.Draw);
    }

    private static bool IsHiddenInReview(NewMissionItem task) =>
        task.clickType is ClickType.Draw or ClickType.Praise or ClickType.Share or ClickType.Treasure or ClickType.TreasureMyPrize
        || task.Type is MissionType.Praise or MissionType.EnterInviteCode or MissionType.ShareAdd or MissionType.Invite
            or MissionType.Ball5Bet or MissionType.LottoBet or MissionType.PickBet
            or MissionType.WatchAdvert or MissionType.Withdraw or MissionType.ExchangeDimond or MissionType.DoubleApp;

    /// <summary>Rewards that wait come first, then tasks that end; within each group the server's order stays.</summary>
    private static void SortMission(List<UINewMissionItem> list)
    {
        var sorted = list.OrderBy(static task => task.MissionItem switch
        {
            { status: MissionStatus.Done } => 0,
            { status: MissionStatus.Init, EndAt: >= 1 } => 1,
            { status: MissionStatus.Init } => 2,
            { status: MissionStatus.Receive } => 3,
            _ => 4,
        }).ToList();
        list.Clear();
        list.AddRange(sorted);
    }

    /// <summary>The phone has made the share; of one that the player gives up it tells nothing. Each share counts once.</summary>
    private static void OnNotifySystemShareComplete(int messageId)
    {
        if (mCulIsOfEarnings)
            MissionMuduleManager.RequestMissionShareAdd();
        if (mCulShareType == ShareType.CommonShare && mCulIsRequestMissionShare)
            MissionMuduleManager.RequestMissionShare(mCulIsGetReward);
        mCulIsOfEarnings = mCulIsRequestMissionShare = false;
    }
}
