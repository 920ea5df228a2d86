/*
 * Shows yesterday's dividend with the lucky time beside it. On becoming visible it draws the
 * dividend already known and arranges the request for it; a ResponseGetDividend message runs Show
 * again. Show decides whether the time has to tick, and UpdateCall then runs DoCountDownTick,
 * which rewrites the text when the second has changed. Guests get the login button in place of the
 * other two.
 */
namespace Qel.Brenlo;

/// <summary>Yesterday's dividend, and how long the player stays lucky.</summary>
public class UIMyDividendsIntroduceWidget : UIBaseWidget
{
    [Element] private Text m_MoneyNumber = null!;
    [Element] private Text m_Tips = null!;
    [Element] private Text m_Time = null!;
    [Element] private SceneObject m_TimeIcon = null!;
    [Element] private Text m_NewUserRecord = null!;
    [Element] private Button m_SunRevenueBtn = null!;
    [Element] private Button m_WithdrawBtn = null!;
    [Element] private Button m_LoginBtn = null!;

    /// <summary>
    /// True while the luck shown is temporary; permanent luck and none have nothing to count.
    /// </summary>
    private bool m_CheckIsCountDown;

    /// <summary>The time that is shown.</summary>
    private TimeSpan? m_TempTimeSpan;

    /// <summary>Seconds until the lucky time ends; below 0 after it, and while nothing is known.</summary>
    private static long mLuckyDownTimeSecond =>
        AccountDataMgr.myDividendInfo is { } dividend ? dividend.luckyManEndAt - DateTime_Ex.UtcNowToTimestamp_Second() : -1;

    protected override void RegisterButtonEvent()
    {
        m_SunRevenueBtn.Clicked += OnSunRevenueClick;
        m_WithdrawBtn.Clicked += OnWithdrawClick;
        m_LoginBtn.Clicked += OauthModuleManager.RequestLogoutOauth;
    }

    protected override void RegistEventMessage() =>
        Listen<YesterdayDividendModel>(UIEventUsage.ResponseGetDividend, (_, dividend) => Show(dividend));

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // Stops a countdown left from an earlier showing until Show has decided anew.
        m_CheckIsCountDown = false;
        RegisterUpdateCallback(UpdateCallbackUsage.Update, true);
        // Draws the known dividend at once, without waiting for an answer.
        if (AccountDataMgr.myDividendInfo is { } known)
            Show(known);
        transform!.FillFrom(AccountModuleManager.RequestMyDividend, static () => AccountDataMgr.myDividendInfo is not null);
    }

    protected override void UpdateCall()
    {
        if (m_CheckIsCountDown)
            DoCountDownTick();
    }

    private static void OnSunRevenueClick() => APPFunctionJumpManager.JumpTo(ClickType.MyLevel);

    private static void OnWithdrawClick() => UIInviteNewUserRegisterShareView.Share();

    private void Show(YesterdayDividendModel dividend)
    {
        var isGuest = OauthDataMgr.CheckIsVisitor();
        m_LoginBtn.Object.Active = isGuest;
        m_WithdrawBtn.Object.Active = !isGuest;
        m_SunRevenueBtn.Object.Active = !isGuest && !UIEntryConfig.DisableViewMyLevelSwitch();
        m_NewUserRecord.Value = AccountViews.SignUpOffer;
        m_MoneyNumber.Value = Cash(dividend.amount);
        m_CheckIsCountDown = dividend.luckyManType == LuckyType.TempLucky;
        // Forgets the time last drawn. Otherwise a new dividend with the same seconds left would
        // make DoCountDownTick return early, and the time would not be drawn.
        m_TempTimeSpan = null;
        // Permanent luck shows a word in place of a time; no luck passes null, which hides the
        // time.
        if (m_CheckIsCountDown)
            DoCountDownTick();
        else
            ShowTime(dividend.luckyManType == LuckyType.PermanentLucky ? Say("@My_Level_Permanent") : null);
    }

    private void DoCountDownTick()
    {
        var left = TimeSpan.FromSeconds(mLuckyDownTimeSecond);
        // The time left is in whole seconds, so updates within the same second stop here.
        if (left == m_TempTimeSpan)
            return;
        m_TempTimeSpan = left;
        // The hh format leaves out whole days, so they are written in front: 93784 seconds give 1
        // day and 02:03:04.
        var days = left.Days > 0 ? $"{left.Days} {Say("@super_lotto_day")} " : "";
        // At exactly 0 it still shows 00:00:00; below 0 the player counts as not lucky.
        ShowTime(left < TimeSpan.Zero ? null : $@"{days}{left:hh\:mm\:ss}");
    }

    /// <summary>Without a time the player is not lucky.</summary>
    private void ShowTime(string? time)
    {
        m_Time.Object.Active = m_TimeIcon.Active = time is not null;
        m_Time.Value = time ?? "";
        m_Tips.Value = Say(time is null ? "@MyEarning_Noble_Tips" : "@MyEarning_Noble_Time");
    }
}
