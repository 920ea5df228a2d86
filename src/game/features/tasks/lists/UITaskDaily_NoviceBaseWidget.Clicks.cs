/*
 * Decides what a press on a task's button leads to and carries it out. OnTaskListItemClick picks
 * one case from the task's status, locks and type; the cases then open an unlock prompt, jump to
 * where the task is done, play a video or ask the server for the reward. Jumps go through
 * DoTaskJump, which may put a notice for guests in between. Rewards go through Receive, which
 * refreshes the account and the list before it shows what was paid. The methods are static and get
 * the row and its scroller passed in, so lists of other classes can use them too.
 */
using System.Globalization;

namespace Qel.Brenlo;

/// <summary>What the button of a task does, in any list: unlock it, lead to where it is done, or take its reward.</summary>
public abstract partial class UITaskDaily_NoviceBaseWidget
{
    private static APPFunctionJumpManager Hub => APPFunctionJumpManager.S_Instance;

    /// <summary>The button of a row was pressed.</summary>
    public static void OnTaskListItemClick(UITaskListItem2 item, RecyclingList scroller, UIRewardAdProcessTool? uIRewardAdProcessTool)
    {
        // The first case that fits wins, so their order is part of the rules. A task with isLock 1
        // and status Done, for instance, asks for the lock's details outside review mode and does
        // not pay.
        switch (item.mNewMissionItem?.MissionItem)
        {
            case { status: MissionStatus.Receive }:
                break;
            // In review mode this case does not match, and the task goes on to the cases below as
            // if its game were open.
            case { isLock: 1 } task when !CommonDataMgr.IsVerify():
                CommonMuduleManager.RequestGetGameLockInfo($"{(int)task.lockedGameId}");
                break;
            case { missionIsLock: 1 } task:
                UITipsPopupPage.ShowTipsPop("", "", "@TaskWatchUnLock", "@Unlock", "", confirmAction: () => Unlock(task));
                break;
            // This and the next case must stay above the plain Init case, which would otherwise
            // take their tasks and jump with the raw clickValue.
            case { status: MissionStatus.Init, Type: MissionType.DoubleApp } task:
                DoDoubleSign(task.clickValue ?? "");
                break;
            case { status: MissionStatus.Init, clickType: ClickType.ShareAdd }:
                ShareEarnings(item, scroller);
                break;
            case { status: MissionStatus.Init } task:
                DoTaskJump(item, scroller, task.clickType, task.clickValue ?? "");
                break;
            // For a video task Done means that the wait is over, as the row itself sets that
            // status. A press therefore plays the video and asks for no reward.
            case { status: MissionStatus.Done, Type: MissionType.WatchAdvert }:
                AdvertGate.AfterDraw(AdvertHomeLocation.MissionReceive,
                    () => uIRewardAdProcessTool?.OnUserTryPlayRewardAd(WatchType.Task, WatchAdvertDataMgr.AdvertMission));
                break;
            case { status: MissionStatus.Done } task:
                AdvertGate.AfterDraw(AdvertHomeLocation.MissionReceive, () => Receive(task, scroller));
                break;
        }
    }

    /// <summary>Opens a partner's app to sign in there too, or offers to get it.</summary>
    public static void DoDoubleSign(string clickValue)
    {
        // The click value carries the partner app's details as serialized text; if none come out
        // of it, the press has no effect.
        if (SerializeManager.DeserializeObject<DoubleSignTaskInfor>(clickValue) is not { } taskInfor)
            return;
        if (PlatformMessageCallBack.CheckIsInstall(taskInfor))
            PlatformMessageCallBack.JumpToOtherApp(taskInfor);
        else
            ShowTipsPop(taskInfor);
    }

    /// <summary>Shows what a task has paid; with isDouble 1 a video can multiply it. With dealDollar cash is given in cents.</summary>
    public static void ShowTaskReceiveView(
        string taskID, List<ItemModelInfo> itemModelInfos, int isDouble, double ismultiple, bool dealDollar, bool isDoublePrize)
    {
        var paid = itemModelInfos.Where(static item => item.ItemId == BusiType.Exper || item.ItemNum != 0);
        UITaskReceiveDoublePopupPage.ShowDoubleReceiveTaskView(taskID, isDouble, TaskPrizes.Of(paid, dealDollar),
            ismultiple, null, null, true, AdvertHomeLocation.MissionTipClose, isDoublePrize);
    }

    private static void Unlock(NewMissionItem task)
    {
        // Id and time type are noted before the video starts, because the call that plays it does
        // not say which task it is for.
        MissionDataMgr.mCurUnlockTaskId = task.id;
        MissionDataMgr.mCurUnlockTimeType = (int)task.timeType;
        Hub.PlayVideoAd(WatchType.TaskUnlock, true, WatchAdvertDataMgr.MissionUnlock);
    }

    private static void ShareEarnings(UITaskListItem2 item, RecyclingList scroller) =>
        MissionMuduleManager.RequestGetShareAdMoney((reply, error) =>
        {
            // The jump waits for the answer, since the amount becomes its click value. A missing
            // amount counts as 0, and the invariant culture keeps 1.5 as "1.5" where the device
            // would write "1,5".
            if (error is null)
                DoTaskJump(item, scroller, ClickType.ShareAdd, (reply?.data?.money ?? 0).ToString(CultureInfo.InvariantCulture));
            else
                Tell(error.message);
        });

    private static void Receive(NewMissionItem task, RecyclingList scroller)
    {
        // The server is asked by recordId, the record of this task, while the popup further down
        // is given the task's id.
        MissionDataMgr.mCurReceiveTaskId = task.recordId;
        MissionMuduleManager.RequestMissioinReceive_New(task.recordId, reward =>
        {
            if (task.Type == MissionType.Online)
                CommonMuduleManager.RequestGetCommonIndex("1", true);
            // Account and list are refreshed before the check for items, so they are brought up to
            // date even when the answer holds nothing to show.
            OauthDataMgr.UpdateAccount(reward?.memberInfo, false, true);
            Reload(scroller);
            MissionMuduleManager.RequestGetMissioinList(false);
            if (reward?.memberInfo?.items is not { } items)
                return;
            // In review mode the prizes open in the general prize window, without the offer to
            // multiply them by a video.
            if (CommonDataMgr.IsVerify())
                Hub.EntryMultiplePrize(TaskPrizes.Of(items, dealDollar: true), true, null, AdvertHomeLocation.None, false);
            else
                ShowTaskReceiveView($"{task.id}", items, reward.isDouble, reward.multiple, dealDollar: true, isDoublePrize: false);
        });
    }

    private static void DoTaskJump(UITaskListItem2 item, RecyclingList scroller, ClickType clickType, string clickValue)
    {
        var game = item.mNewMissionItem?.MissionItem.lockedGameId ?? GameId.None;

        // Kept as a function because it runs either at once or later, when the notice for guests
        // calls it back.
        void Go()
        {
            Reload(scroller);
            // Two of the leagues have no click of their own.
            if (game is GameId.BasketballCup or GameId.BaseballCup)
                Hub.EntryApp(game, clickType, clickValue);
            else
                APPFunctionJumpManager.JumpTo(clickType, clickValue);
        }

        // GetIsDollarTask goes by the rewards that the row shows. Review mode hides cash, so no
        // guest is held up there.
        if (OauthDataMgr.CheckIsVisitor() && item.GetIsDollarTask())
            OnTaskListGoto(Go);
        else
            Go();
    }

    /// <summary>A few times a day a guest is told first that only members keep a task's cash.</summary>
    private static void OnTaskListGoto(Action jumpCallback)
    {
        // Days are counted in UTC by whole division: second 86399 belongs to day 0 and second
        // 86400 to day 1. A notice from an earlier day makes the count start again at 0.
        var now = DateTime_Ex.UtcNowToTimestamp_Second();
        var toldAt = PlayerPrefsManager.GetLong(PlayerPrefsKeyDefine.TaskGoto_CustomerTipTime, 0);
        var isToday = toldAt / DateTime_Ex.DaySecondCount == now / DateTime_Ex.DaySecondCount;
        var count = isToday ? PlayerPrefsManager.GetInt(PlayerPrefsKeyDefine.TaskGoto_CustomerTipTimeCount, 0) : 0;
        // With a limit of 3 the notice comes at counts 0, 1 and 2, and the fourth press of the day
        // jumps straight away. Without mission info the limit is 0 and no notice comes.
        if (count >= (MissionDataMgr.missionInfo?.GuestShowMaxCount ?? 0))
        {
            jumpCallback();
            return;
        }
        // Written before the notice opens, so it counts however the guest answers it.
        PlayerPrefsManager.SetLong(PlayerPrefsKeyDefine.TaskGoto_CustomerTipTime, now);
        PlayerPrefsManager.SetInt(PlayerPrefsKeyDefine.TaskGoto_CustomerTipTimeCount, count + 1);
        UITaskMainPage.ShowVistorLoginTip(jumpCallback, UISettingPopWindow.OnLogOutClick);
    }

    private static void ShowTipsPop(DoubleSignTaskInfor taskInfor)
    {
        var award = Say("@Task_DoubleSiginAward", QelCommon.HandleCurrencyDisplay(taskInfor.FirstMoney, 0), "2");
        var advice = Say("@Task_DoubleSiginDownloadTip", taskInfor.AppName ?? "");
        UIPageHelpUtility.PushSpecialPromptPage(
            true, "", $"{award}\n{advice}", "@Task_DoubleSiginDownload", PromptButtonStateEnum.OnlySureButton,
            () => APPFunctionJumpManager.OpenWebAddress(taskInfor.DownUrl), true);
    }

    /// <summary>An answer may come when the list is gone.</summary>
    private static void Reload(RecyclingList scroller) => scroller.OrNull()?.Reload(keepPosition: true);
}
