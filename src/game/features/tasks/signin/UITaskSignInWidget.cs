/*
 * Shows the state of today's sign-in and of the reminder, and starts signing in, repairing missed
 * days or opening the wheel. ShowSignInView must come first, since it sets which list the banner
 * belongs to, and the reminder's stored key depends on that. Button clicks send requests or open
 * windows; the answers come back as events or callbacks, which redraw the banner. Sign-in state is
 * read from MissionDataMgr.LoginSignInfo at each redraw, while the reminder's switch is kept in
 * the player preferences.
 */
using System.Globalization;

namespace Qel.Brenlo;

/// <summary>The banner above the tasks: today's sign-in, the days in a row, missed days, and the switch of the reminder.</summary>
public class UITaskSignInWidget : UIBaseWidget
{
    private const float S_SwitchTime = 0.1f;

    [Element] private Button m_TopContent = null!;
    [Element] private Text m_SignInTip = null!;
    [Element] private Button m_NotifyButton = null!;
    [Element] private LayoutRect m_NotifyButtonState = null!;
    [Element] private Text m_NotifyText = null!;
    [Element] private SceneObject m_NotifyOn = null!;
    [Element] private SceneObject m_NoSignIn = null!;
    [Element] private Button m_CheckInButton = null!;
    [Element] private SceneObject m_AlreadySignInContent = null!;
    [Element] private Text m_TipText = null!;
    [Element] private Button m_CheckInButton3 = null!;
    [Element] private SceneObject m_MarkIcon = null!;

    /// <summary>
    /// Chooses the preference key, so it has to be set before anything reads or writes
    /// mIsOpenNotify.
    /// </summary>
    private bool IsNoviceView;

    private static LoginSignInfo? SignInfo => MissionDataMgr.LoginSignInfo;
    private static bool IsNeedRecheckIn => SignInfo is { repairDays: > 0 };

    /// <summary>The reminder's switch, which each player has once for each list.</summary>
    private bool mIsOpenNotify
    {
        // Every read goes to the preferences, so a change of player or list takes effect without a
        // copy to refresh. A switch that was never stored counts as off.
        get => PlayerPrefsManager.Getbool(GetCurOperateNotifyKey(), false);
        set
        {
            PlayerPrefsManager.SetBool(GetCurOperateNotifyKey(), value);
            ShowNotifyView();
        }
    }

    /// <summary>The list's banner, made if it has none.</summary>
    public static UITaskSignInWidget? GetUITaskSignInWidget(UIBasePage page, SceneObject parent) =>
        UIPageManager.GetOrCreateWidgetInstance<UITaskSignInWidget>(
            NameDefine.UITaskSignInWidgetName, PathDefine.UITaskSignInWidgetPath, page, parent);

    /// <summary>Shows it above the first tasks or the daily ones.</summary>
    public void ShowSignInView(bool isNoviceView)
    {
        IsNoviceView = isNoviceView;
        ShowNotifyView();
        ShowSignView();
        ShowPage();
    }

    protected override void RegisterButtonEvent()
    {
        m_TopContent.Clicked += OnTopContentClick;
        m_NotifyButton.Clicked += OnNotifyButtonClick;
        m_CheckInButton.Clicked += OnCheckInButtonClick;
        m_CheckInButton3.Clicked += OnCheckInButton3Click;
    }

    protected override void RegistEventMessage()
    {
        Listen<int, int>(UIEventUsage.UIOnSelectNoticeTaskTime, OnUIOnSelectNoticeTaskTime);
        Listen(UIEventUsage.OnResponse_TokenReflush, _ => ShowSignView());
        // Handlers that request the mission list draw the banner at once; this event draws it
        // again when the list's answer is announced.
        Listen<NewMissionListResponse?, bool>(UIEventUsage.ResponseGetMission, (_, _, _) => ShowSignView());
        Listen<SignResponseInfo?, HttpErrorResponse?>(UIEventUsage.ResponseSign, OnResponseSign);
        Listen<SignResponseInfo?, HttpErrorResponse?>(UIEventUsage.ResponseMissionCheckIn, OnResponseMissionCheckIn);
    }

    private static void OnTopContentClick() => APPFunctionJumpManager.S_Instance.EntryFortuneRoulettesPage(SignInfo);

    private static void OnCheckInButtonClick() =>
        AdvertGate.AfterDraw(AdvertHomeLocation.MissionSign, static () => MissionMuduleManager.RequestSign(null));

    private static void OnCheckInButton3Click() => AdvertGate.AfterDraw(AdvertHomeLocation.MissionRepairSign, static () =>
    {
        // The check runs when the gate lets the action go on, not at the click. If no missed days
        // are left by then, the player goes to the wheel.
        if (IsNeedRecheckIn)
            UITaskReCheckInPopWindow.GetUITaskReCheckInPopWindow();
        else
            OnTopContentClick();
    });

    private string GetCurOperateNotifyKey()
    {
        var ofList = IsNoviceView
            ? PlayerPrefsKeyDefine.TaskIsOpenNoviceNotifyToggleKey
            : PlayerPrefsKeyDefine.TaskIsOpenDailyNotifyToggleKey;
        // The player's id is put into the key, so players on one device keep separate switches.
        // The invariant culture keeps the key the same whatever the device's regional settings.
        return string.Format(CultureInfo.InvariantCulture, ofList, OauthDataMgr.Uid);
    }

    private void ShowSignView()
    {
        ShowSignAwardTip();
        // Both patterns fail when there is no sign-in data, so neither the open nor the finished
        // state shows until it arrives. With data, exactly one of them shows.
        m_NoSignIn.Active = SignInfo is { todaySign: not 1 };
        m_AlreadySignInContent.Active = SignInfo is { todaySign: 1 };
        m_TipText.Value = Say("@TaskAlreadyCheckInTip", SignInfo?.curComboDays);
        // The repair button and the mark exclude each other: one or more missed days show the
        // button, none shows the mark.
        m_CheckInButton3.Object.Active = IsNeedRecheckIn;
        m_MarkIcon.Active = !IsNeedRecheckIn;
    }

    private void ShowSignAwardTip() =>
        m_SignInTip.Value = CommonDataMgr.IsVerify() ? Say("@Task_Sign_Tip_Verify") : SignInfo?.SignTitle ?? "";

    private void ShowNotifyView()
    {
        // The knob moves to 100 when on and 22 when off, and the label goes the other way, to 40
        // or 75. The label names the action a click would take, so it uses the close text while
        // the reminder is on.
        m_NotifyOn.Active = mIsOpenNotify;
        m_NotifyButtonState.MoveXTo(mIsOpenNotify ? 100 : 22, S_SwitchTime);
        m_NotifyText.Rect.MoveXTo(mIsOpenNotify ? 40 : 75, S_SwitchTime);
        m_NotifyText.Value = Say(mIsOpenNotify ? "@Task_Notify_State_Close" : "@Task_Notify_State_Open");
    }

    private void OnResponseSign(int messageId, SignResponseInfo? signed, HttpErrorResponse? error)
    {
        // A failed sign-in stops here: no prize, no account update and no wheel.
        if (error is not null)
        {
            Tell(error.message);
            return;
        }
        // In review mode there is no wheel, and the day pays at once.
        APPFunctionJumpManager.S_Instance.EntryMultiplePrize(signed?.memberInfo?.items, null, false, AdvertHomeLocation.None, false);
        OauthDataMgr.UpdateAccount(signed?.memberInfo, false, true);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseMissionReceive);
        MissionMuduleManager.RequestGetMissioinList(false); // Some tasks count the days.
        ShowSignView();
        OnTopContentClick();
    }

    private void OnResponseMissionCheckIn(int messageId, SignResponseInfo? signed, HttpErrorResponse? error)
    {
        Tell(error?.message);
        // Runs after a failure too, so the banner and the list catch up with the server whatever
        // the outcome.
        MissionMuduleManager.RequestGetMissioinList(false);
        ShowSignView();
    }

    private void OnNotifyButtonClick()
    {
        // Neither branch changes the switch itself. Turning off asks first and then waits for
        // OnReminderCancelled; turning on needs TryOpenNotify to return true and then waits for
        // the time window's event.
        if (mIsOpenNotify)
            UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(true, "", "@Task_Notify_CloseTip", "@cancel", "@Close", null,
                () => MissionMuduleManager.RequestCancelSignNotice(OnReminderCancelled), false);
        else if (APPFunctionJumpManager.TryOpenNotify(null, null))
            UITaskNoticeChooseTimePopWindow.ShowPopWindow(true);
    }

    private void OnUIOnSelectNoticeTaskTime(int messageId, int hour, int minute)
    {
        // The time window raises this event only after its request succeeded, so the switch can be
        // stored as on. The hour and minute are not kept here.
        mIsOpenNotify = true;
        UIPageHelpUtility.ShowTipMessage(Say("@Task_Notify_OpenSuccessTip"));
    }

    private void OnReminderCancelled(HttpErrorResponse? error)
    {
        // If cancelling fails, the switch stays on, in step with the reminder that was not
        // cancelled.
        if (error is not null)
        {
            Tell(error.message);
            return;
        }
        mIsOpenNotify = false;
        UIPageHelpUtility.ShowTipMessage(Say("@Task_Notify_CloseSuccessTip"));
    }
}
