/*
 * Shows one list of tasks at a time under tabs that are built from the mission data. ShowTabs
 * fills mShowTaskMenus and has to run before a tab is chosen from it. SwitchTaskMenu then stores
 * the choice in MissionDataMgr, hides the active lists and shows the wanted one. Control comes in
 * through ShowTaskView, a click on a tab, the return from another page, or the event that brings
 * new missions. The choice is not held in the page, so CurMenu reads it from MissionDataMgr.
 */
namespace Qel.Brenlo;

/// <summary>The tasks and what they pay: up to three tabs over the list of the chosen one. The other part holds its tutorials.</summary>
public partial class UITaskMainPage : UIBaseChangePage
{
    private const string S_MenuKey = "menu";

    /// <summary>
    /// The tabs in their order on the bar. The item at the same index of mAllUITaskMenuItems draws
    /// each one.
    /// </summary>
    private readonly List<TaskMenuEnum> mShowTaskMenus = [];
    /// <summary>
    /// Items are added and not removed here, so there can be more of them than tabs. Only the first
    /// mShowTaskMenus.Count are in use.
    /// </summary>
    private readonly List<UITaskMenuItem> mAllUITaskMenuItems = [];

    [Element] private SceneObject m_TaskContentPoint = null!;
    [Element] private SceneObject m_MenuBg = null!;

    /// <summary>
    /// Null until GetListWidget first makes it, as are the two below; the tutorial therefore reads
    /// it with a null check.
    /// </summary>
    private UITaskNoviceWidget? mUITaskNoviceWidget;
    private UITaskDailyWidget? mUITaskDailyWidget;
    private UITaskGrowUpWidget? mUITaskGrowUpWidget;

    /// <summary>Adverts that pop up anywhere have to wait for a tutorial.</summary>
    private bool mIsSettingAnyWherePopBlock;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    private static TaskMenuEnum CurMenu => MissionDataMgr.S_Instance.mCurTaskTypeEnum;

    /// <summary>
    /// None when there are no tabs, and then no list shows.
    /// </summary>
    private TaskMenuEnum FirstMenu => mShowTaskMenus.FirstOrDefault(TaskMenuEnum.None);

    /// <summary>Opens a list; None takes the first one that the server sends.</summary>
    public static UITaskMainPage? ShowTaskView(TaskMenuEnum selectedMen)
    {
        var page = UIPageManager.ReopenChangePage<UITaskMainPage>(NameDefine.UITaskMainPageName, PathDefine.UITaskMaminPagePath);
        page?.ShowTaskMenuView(selectedMen);
        return page;
    }

    /// <summary>Tells a guest what signing in brings. The second action is that of the button which signs in.</summary>
    public static void ShowVistorLoginTip(Action? confirmAct, Action? cancelAct) =>
        APPFunctionJumpManager.S_Instance.ShowLoginTips(confirmAct, cancelAct);

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        WalletParts.ShowTopBar();
        // While the first tutorial is due nothing is requested, as DelayShowHomeGuide3 fills the
        // lists with samples and a real answer would replace them.
        if (!CheckHomeGuideTask())
        {
            // A novice keeps his tab and only asks for the tasks. For others the novice tab goes
            // first, and OnHideNoviceView sends the same request.
            if (OauthDataMgr.CheckIfNovice())
                RequestTasks();
            else
                OnHideNoviceView(isNeedRequestMissList: true);
        }
        SetBlockPopWindow(CheckHomeGuideTask() || UITaskCustomerGuideWidget.IsShowGuide);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<NewMissionListResponse?, bool>(UIEventUsage.ResponseGetMission, OnResponseGetMissionData);
        Listen(UIEventUsage.ResponseMissionReceive, _ => ShowSelectedMenu());
        Listen(UIEventUsage.Notify_OneDayPass, _ => ShowNoLongerNewUserView());
        Listen(UIEventUsage.JumpOtherAppBackCallback, static _ => MissionMuduleManager.RequestGetMissioinList(true));
        Listen<UIBasePopWindow>(UIEventUsage.NotifyHidePopWindow, OnNotifyHidePopWindow);
        Listen<AccountMemberInfo?, string>(UIEventUsage.ResponseMissionReceiveDouble, OnResponseMissionReceiveDouble);
        Listen<GameLockInfoResponse?, string>(UIEventUsage.ResponseGameLockInfo,
            static (_, infor, gameId) => UIGameLockPrompt.Show(infor, gameId, isTask: true));
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        if (CheckHomeGuideTask())
            StartCoroutine(DelayShowHomeGuide3());
        else
            WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UITaskMainPage, false);
    }

    protected override void OnBeforeInVisible()
    {
        // The tab goes in under the key that OnBackPageProcessCallback reads when the player
        // returns here.
        AddBackPageParameters(S_MenuKey, CurMenu);
        RegisterBackPageProcess();
        base.OnBeforeInVisible();
        SetBlockPopWindow(false);
    }

    protected override void OnBackPageProcessCallback(UIBaseChangePage uIBaseChange, Dictionary<string, object?> parameters)
    {
        // Relies on OnBeforeInVisible having stored the tab: the indexer throws if the key is
        // missing.
        var menu = (TaskMenuEnum)parameters[S_MenuKey]!;
        base.OnBackPageProcessCallback(uIBaseChange, parameters);
        (uIBaseChange as UITaskMainPage)?.ShowTaskMenuView(menu);
    }

    protected override bool CheckIfCanBackMenuClose() =>
        base.CheckIfCanBackMenuClose() && !UITaskCustomerGuideWidget.IsGuiding && !CheckHomeGuideTask();

    protected override void OnBackMenuClickBackPage() => UIHeadInforPopup.BackOperate();

    /// <summary>Shows a list, or the first one, as far as the tasks are known. The server's answer brings them up to date.</summary>
    private void ShowTaskMenuView(TaskMenuEnum selectedMenu)
    {
        // Before the first answer missionInfo is null. That gives no tabs, FirstMenu is None, and
        // no list shows until the missions arrive.
        ShowTabs(MissionDataMgr.missionInfo);
        // For example, with tabs for Daily and Growth a request for Novice opens Daily.
        ShowAnew(mShowTaskMenus.Contains(selectedMenu) ? selectedMenu : FirstMenu);
    }

    private void OnResponseGetMissionData(int messageId, NewMissionListResponse? list, bool isNeedSwitchTable)
    {
        ShowTabs(list);
        // With true the current list is shown again, or the first one if none was chosen. With
        // false the list that shows reloads itself on the same event and keeps its position, so
        // only the marks need drawing, which ShowTabs has just cleared.
        if (isNeedSwitchTable)
            ShowAnew(CurMenu == TaskMenuEnum.None ? FirstMenu : CurMenu);
        else
            ShowSelectedMenu();
        // Comes last because the guide puts its sample into the list of the current tab, which has
        // to be chosen by then.
        DoTryShowNoviceTaskGuide();
    }

    /// <summary>Makes a tab for each list that has tasks.</summary>
    private void ShowTabs(NewMissionListResponse? list)
    {
        mShowTaskMenus.Clear();
        if (!UIEntryConfig.DisableDailyTaskSwitch() && list?.Day is { Count: > 0 })
            mShowTaskMenus.Add(TaskMenuEnum.Daily);
        // The switch for daily tasks turns this tab off too.
        if (!UIEntryConfig.DisableDailyTaskSwitch() && list?.NewUser is { Count: > 0 })
            mShowTaskMenus.Add(TaskMenuEnum.Novice);
        // An answer is enough for this tab: unlike the two above, it appears without a look at
        // whether there are any growth tasks. With three daily tasks and no novice ones the bar
        // holds Daily and Growth.
        if (list is not null && !UIEntryConfig.DisableGrowingUpTaskSwitch())
            mShowTaskMenus.Add(TaskMenuEnum.Growth);
        ShowOrCreateTaskMenuItems();
    }

    private void ShowOrCreateTaskMenuItems()
    {
        var count = mShowTaskMenus.Count;
        m_MenuBg.Active = count > 0;
        // The callback collects the items for the loop below, which indexes up to count - 1 and
        // would throw if fewer were there.
        UIDynamicListHelper.GetMatchUIItems(m_MenuBg, count, PathDefine.UITaskMenuItemPath,
            item => mAllUITaskMenuItems.Add(item.GetOrAdd<UITaskMenuItem>()));
        // ShowItemView leaves each tab unmarked, so whoever calls this has to mark the chosen one
        // afterwards.
        for (var index = 0; index < count; index++)
            mAllUITaskMenuItems[index].ShowItemView(mShowTaskMenus[index], index, count, OnTaskMenuClick);
    }

    private void OnTaskMenuClick(UITaskMenuItem item) => SwitchTaskMenu(item.MenuEnum);

    /// <summary>Shows a list, and draws the one that shows already anew.</summary>
    private void ShowAnew(TaskMenuEnum menu)
    {
        // SwitchTaskMenu does nothing for the tab that is already current. The detour through None
        // makes it differ, so its list is hidden and then shown afresh.
        SwitchTaskMenu(TaskMenuEnum.None);
        SwitchTaskMenu(menu);
    }

    private void SwitchTaskMenu(TaskMenuEnum menuEnum)
    {
        if (menuEnum == CurMenu)
            return;
        // Stored before the marks are drawn, because ShowSelectedMenu reads the choice back
        // through CurMenu.
        MissionDataMgr.S_Instance.SetTaskType(menuEnum);
        ShowSelectedMenu();
        // ToList settles which lists to hide before the first HidePage, so hiding cannot disturb
        // the enumeration.
        foreach (var list in mAllContainWidgets.OfType<UITaskListWidget>().Where(static list => list.mIsActivite).ToList())
            list.HidePage();
        GetListWidget(menuEnum)?.ShowPage();
    }

    private void ShowSelectedMenu()
    {
        // Items past the count are left from a longer row of tabs and keep an old list, so they
        // are passed over.
        foreach (var item in mAllUITaskMenuItems.Take(mShowTaskMenus.Count))
            item.ShowSelectedMenu(CurMenu);
    }

    /// <summary>The list of a tab, made when it is first wanted.</summary>
    private UITaskListWidget? GetListWidget(TaskMenuEnum menu) => menu switch
    {
        TaskMenuEnum.Novice => mUITaskNoviceWidget ??= UITaskNoviceWidget.ShowNoviceTask(this, m_TaskContentPoint),
        TaskMenuEnum.Daily => mUITaskDailyWidget ??= UITaskDailyWidget.ShowDailyTask(this, m_TaskContentPoint),
        TaskMenuEnum.Growth => mUITaskGrowUpWidget ??= UITaskGrowUpWidget.ShowGrowUpTask(this, m_TaskContentPoint),
        _ => null,
    };

    private void OnHideNoviceView(bool isNeedRequestMissList)
    {
        mShowTaskMenus.Remove(TaskMenuEnum.Novice);
        // Drawing the tabs clears their marks, so ShowSelectedMenu is needed below even if the
        // current tab stays the same.
        ShowOrCreateTaskMenuItems();
        if (CurMenu == TaskMenuEnum.Novice)
            SwitchTaskMenu(TaskMenuEnum.Daily);
        ShowSelectedMenu();
        if (isNeedRequestMissList)
            RequestTasks();
    }

    /// <summary>
    /// The last function tells FillFrom whether missions are there. The first one asks for them
    /// each time it runs, but for the subscription only while none is known.
    /// </summary>
    private void RequestTasks() => m_TaskContentPoint.FillFrom(static () =>
    {
        MissionMuduleManager.RequestGetMissioinList(true);
        if (SubscribeDataMgr.m_SubscribeInfoModel is null)
            SubscribeModuleManager.RequestSubscribeInfo(false);
    }, static () => MissionDataMgr.missionInfo is not null);

    /// <summary>A purchase in the store above the page may have finished a task.</summary>
    private static void OnNotifyHidePopWindow(int messageId, UIBasePopWindow window)
    {
        if (window is UIStorePage)
            MissionMuduleManager.RequestGetMissioinList(false);
    }

    private void ShowNoLongerNewUserView()
    {
        // A new day does not by itself end the novice time, so this is asked again. Nothing is
        // requested: only the tabs change.
        if (!OauthDataMgr.CheckIfNovice())
            OnHideNoviceView(isNeedRequestMissList: false);
    }

    private static void OnResponseMissionReceiveDouble(int messageId, AccountMemberInfo? account, string taskID)
    {
        OauthDataMgr.UpdateAccount(account, false, true);
        // Without an account or items no prizes are shown, though the account data above has been
        // handed on already.
        if (account?.items is { Count: > 0 } items)
            UITaskDaily_NoviceBaseWidget.ShowTaskReceiveView(taskID, items, 0, 0, dealDollar: true, isDoublePrize: true);
    }

    private void SetBlockPopWindow(bool isBlocked)
    {
        // Keeps blocking and unblocking in pairs: OnBeforeInVisible can always pass false, and the
        // controller hears of it only if this page had blocked before.
        if (isBlocked == mIsSettingAnyWherePopBlock)
            return;
        mIsSettingAnyWherePopBlock = isBlocked;
        if (isBlocked)
            UIAnyWherePopwinController.S_Instance.BlockAnyWherePopwindowShow_Page(this);
        else
            UIAnyWherePopwinController.S_Instance.UnBlockAnyWherePopwindowShow_Page(this);
    }
}
