/*
 * Runs a tutorial that fakes two things while it shows: a balance of 1 in the account data and a
 * sample task in the current list. The page calls CreateGuideTask first, has the list redrawn, and
 * then lays the widget over itself with TryShowNoviceGuide. OnBeforeInVisible takes both samples
 * back, and CompleteGuide also stores that this player is done. The sample and its list are static
 * because they exist before the widget does.
 */
using System.Globalization;

namespace Qel.Brenlo;

/// <summary>Shows a guest once what signing in would bring: a dollar in the top bar, and a sample task that pays cash.</summary>
public class UITaskCustomerGuideWidget : UIGuideStep
{
    private const double S_SampleMoney = 1;
    /// <summary>
    /// The list object itself is kept, not its tab, so taking the sample out does not depend on
    /// which tab is current by then.
    /// </summary>
    private static List<UINewMissionItem>? mShowTargetListView;
    private static UINewMissionItem? mGuideTask;

    [Element] private LayoutRect m_MoneyHeadArea = null!;
    [Element] private LayoutRect m_MoneyTaskArea = null!;
    [Element] private Text m_TipText = null!;
    [Element] private Button m_FirstLookButton = null!;
    [Element] private Button m_LoginButton = null!;

    private double mRealMoney;

    static UITaskCustomerGuideWidget() => PlayerEnd.Resets(typeof(UITaskCustomerGuideWidget));

    /// <summary>Whether this player has it still before him.</summary>
    public static bool IsShowGuide => PlayerPrefsManager.Getbool(LocalKey, true);

    /// <summary>Whether it is on the screen.</summary>
    public static bool IsGuiding { get; private set; }

    /// <summary>
    /// The account's id is formatted into the key, so that the flag belongs to a player and not to
    /// the device.
    /// </summary>
    private static string LocalKey =>
        string.Format(CultureInfo.InvariantCulture, PlayerPrefsKeyDefine.TaskNoviceGuideKey, OauthDataMgr.Uid);

    /// <summary>Puts the sample task at the top of the list that shows; false when none does.</summary>
    public static bool CreateGuideTask()
    {
        if (MissionDataMgr.GetMissionList(MissionDataMgr.S_Instance.mCurTaskTypeEnum) is not { } list)
            return false;
        // The page may call this again with each answer that brings missions. Without this step a
        // second sample would join the first, and the first could no longer be found.
        RemoveGuideTask();
        mShowTargetListView = list;
        mGuideTask = new UINewMissionItem(new NewMissionItem
        {
            title = Say("@Task_guideTaskTitle"),
            tragetValue = 1,
            status = MissionStatus.Done,
            clickType = ClickType.Invite,
            PrizeItems =
            [
                new() { ItemId = BusiType.Dollar, ItemNum = 6 },
                new() { ItemId = BusiType.Coin, ItemNum = 1000 },
                new() { ItemId = BusiType.Exper, ItemNum = 20 },
            ],
        });
        // At index 0 the sample comes before the real tasks, and GetTaskGuideMoneyTask takes the
        // first row that pays cash.
        list.Insert(0, mGuideTask);
        return true;
    }

    /// <summary>Lays it over the page, if it is due.</summary>
    public static UITaskCustomerGuideWidget? TryShowNoviceGuide(UIBasePage parentPage, SceneObject? parent)
    {
        if (!IsShowGuide)
            return null;
        var widget = UIPageManager.GetOrCreateWidgetInstance<UITaskCustomerGuideWidget>(
            NameDefine.UITaskCustomerGuideWidgetName, PathDefine.UITaskCustomerGuideWidgetPath, parentPage, parent);
        widget?.ShowPage();
        return widget;
    }

    /// <summary>Ends it for good.</summary>
    public void CompleteGuide(bool isForceDestroyed)
    {
        PlayerPrefsManager.SetBool(LocalKey, false);
        // Hiding leads to OnBeforeInVisible, which takes the sample out of the list. The reload is
        // asked for afterwards, as rows drawn earlier would still show it.
        HidePage(isForceDestroyed);
        EventTrigger.TriggerMessage((int)UIEventUsage.UIGuide_ReflushTaskView);
    }

    protected override void RegisterButtonEvent()
    {
        m_LoginButton.Clicked += () => CompleteGuide(true);
        m_FirstLookButton.Clicked += () =>
        {
            // This comes before the logout because the key of the flag is built from the id of the
            // account that is signed in.
            CompleteGuide(true);
            OauthModuleManager.RequestLogoutOauth();
        };
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        IsGuiding = true;
        // The real balance has to be read before the sample replaces it, or the restoring at the
        // end would write back 1.
        mRealMoney = OauthDataMgr.UserMoney;
        OauthDataMgr.UpdateMoneyAmount(S_SampleMoney);
        m_TipText.Value = Say("@Task_NoviceGuide_Tip", QelCommon.HandleCurrencyDisplay(CommonDataMgr.mLoginRewardMoney, 2));
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        UIAnyWherePopwinController.S_Instance.CheckIfCanShowAd();
    }

    /// <summary>However it ends, nothing of the sample stays.</summary>
    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        IsGuiding = false;
        OauthDataMgr.UpdateMoneyAmount(mRealMoney);
        RemoveGuideTask();
    }

    /// <summary>
    /// The page uses the same numbers: 0 for the money in the top bar and 1 for the task that pays
    /// cash.
    /// </summary>
    protected override LayoutRect? FrameOf(int focusIndex) => focusIndex switch { 0 => m_MoneyHeadArea, 1 => m_MoneyTaskArea, _ => null };

    private static void RemoveGuideTask()
    {
        // With no sample in place nothing happens, so this can run both before a new sample and on
        // hiding.
        mShowTargetListView?.RemoveAll(static task => task == mGuideTask);
        mShowTargetListView = null;
        mGuideTask = null;
    }
}
