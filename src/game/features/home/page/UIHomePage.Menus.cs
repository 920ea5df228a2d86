/*
 * Manages the optional buttons of the home page and the bar about linking an account.
 * ShowDynamicMenus turns an index into calls of RemoveOrAddDynamicMenu, which changes
 * mHomeDynamicMenus, sorts it and has the row laid out again; OnDynamicMenuClick then acts on a
 * tap. A button shows the menu that stands at its own place in the list, so the row has to be
 * refilled after a change. ShowBindAccountView works apart from these: it reads the log-in type
 * and the deadline, and moves the panels to make room for the bar.
 */
using System.Globalization;
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>The buttons that come and go, and the bar that reminds players of a phone log-in that ends.</summary>
public partial class UIHomePage
{
    private const int S_DaySeconds = 86400;

    private readonly List<HomeDynamincMenu> mHomeDynamicMenus = [];
    private readonly List<UIHomeDynamicMenuItem> mAllUIHomeDynamicMenuItems = new(3);

    [Element] private Button m_BindAccountContent = null!;
    [Element] private Text m_BindTipTextLeft = null!;
    [Element] private Text m_BindDataRemainText = null!;
    [Element] private Text m_BindTipTextRight = null!;
    [Element] private LayoutRect m_UpperMenus = null!;
    [Element] private LayoutRect m_MenuPanel = null!;

    /// <summary>Adds or takes away a button. With the last flag they are all laid out anew.</summary>
    public void RemoveOrAddDynamicMenu(HomeDynamincMenu menu, bool isAdd, bool isFoceRebuid)
    {
        // Adding a menu that is there or removing one that is not needs no work: for an absent
        // menu and isAdd false, both sides are false and it returns. DelayShow passes the last
        // flag to have the row laid out even then.
        if (isAdd == mHomeDynamicMenus.Contains(menu) && !isFoceRebuid)
            return;
        if (!isAdd)
            mHomeDynamicMenus.Remove(menu);
        else if (menu == HomeDynamincMenu.DayOnline && UIEntryConfig.DisableDayOnlineSwitch())
            return;
        else
            mHomeDynamicMenus.Add(menu);
        // Enum values sort by their number, so the buttons keep one order whichever of them was
        // added first.
        mHomeDynamicMenus.Sort();
        CreateAnsShowDynamincMenuItem();
    }

    public void OnDynamicMenuClick(UIHomeDynamicMenuItem item)
    {
        var index = CommonDataMgr.mCommonIndexModel;
        switch (item.mHomeDynamincMenu)
        {
            case HomeDynamincMenu.AwardAD:
                // Without an index the comparison with null is false, so the tap goes on to the
                // video and not to the message.
                if (index?.HomeWatchAdvertCount < HomeWatchAdvertState.Open)
                    Tell("@HomeWatchAdTipNoTime");
                else
                    APPFunctionJumpManager.S_Instance.PlayVideoAd(WatchType.HomeReward, true, WatchAdvertDataMgr.HomeFixed);
                break;
            case HomeDynamincMenu.DayOnline:
                WatchAdvertModuleManager.RequestGetAdvertDraw(AdvertHomeLocation.HomeSpin, OpenWheel, WatchAdvertDataMgr.ButtonClick);
                break;
            case HomeDynamincMenu.Event:
                OnPartyButtonClick();
                break;
            case HomeDynamincMenu.LimitedRecharge:
                // The tap opens no window itself: offers are shown by
                // OnResponseGetRechargeDiamondData once ResponseGetPromotion arrives.
                RechargeModuleManager.RequestGetRecharge(S_InApp, RechargeType.Promotion, true, true);
                break;
            case HomeDynamincMenu.Chest:
                AfterDraw(AdvertHomeLocation.HomeBox, static () => UIHomeChestPopup.ShowHomeChestView());
                break;
        }
    }

    private static void OpenWheel()
    {
        // The index is read when the wheel opens, not at the tap, so an answer that came in
        // between counts. Without one the wheel gets no picture and a count of 0.
        var index = CommonDataMgr.mCommonIndexModel;
        UIHomeTurntablePage.ShowHomeTurntablePage(index?.onlineTurntablePic, index?.onlineTurntableCount ?? 0);
    }

    private static void OnBindAccountClick() => APPFunctionJumpManager.S_Instance.EntryBundleAccount();

    /// <summary>The buttons of the last answer stay where they are until the next one.</summary>
    private void ShowKnownMenus()
    {
        if (CommonDataMgr.mCommonIndexModel is { } known)
            ShowDynamicMenus(known);
    }

    /// <summary>Shows the buttons for which the server has something.</summary>
    private void ShowDynamicMenus(CommonIndexModel index)
    {
        // Review mode makes each condition below false, so these four buttons are taken away even
        // if an earlier index had brought them.
        var isReview = CommonDataMgr.IsVerify();
        RemoveOrAddDynamicMenu(HomeDynamincMenu.DayOnline, !isReview && (index.onlineReward > 0 || index.OnlineReceiveTime > 0), false);
        RemoveOrAddDynamicMenu(HomeDynamincMenu.AwardAD, !isReview && index.HomeWatchAdvertCount != HomeWatchAdvertState.Close, false);
        RemoveOrAddDynamicMenu(HomeDynamincMenu.LimitedRecharge, !isReview && index.DiscountNum >= 1, false);
        RemoveOrAddDynamicMenu(HomeDynamincMenu.Chest, !isReview && index.showTreasureBox == 1 && !OauthDataMgr.CheckIsVisitor(), false);
    }

    private void CreateAnsShowDynamincMenuItem()
    {
        UIDynamicListHelper.GetMatchUIItems(m_UpperMenus.Object, mHomeDynamicMenus.Count, PathDefine.UIHomeDynamicMenuItemPath,
            item => mAllUIHomeDynamicMenuItems.Add(item.GetOrAdd<UIHomeDynamicMenuItem>()));
        // Each item is filled again, not just a new one, because sorting may have moved a menu to
        // another place. Items beyond the number of menus are not touched.
        for (var i = 0; i < Math.Min(mHomeDynamicMenus.Count, mAllUIHomeDynamicMenuItems.Count); i++)
            mAllUIHomeDynamicMenuItems[i].ShowItemView(mHomeDynamicMenus[i], OnDynamicMenuClick);
    }

    /// <summary>Leads those who sign in by phone to linking an account, and tells how many days are left if phone log-in ends.</summary>
    private void ShowBindAccountView()
    {
        var isPhone = OauthDataMgr.LoginStatus == LoginType.LOGIN_TYPE_DEFAULT;
        m_BindAccountContent.Object.Active = isPhone && !CommonDataMgr.IsVerify();
        // Runs before the return below, so that the panels also move back after a change to
        // another kind of log-in.
        ShowOrHideBindContent(isPhone);
        if (!isPhone)
            return;
        var remain = CommonDataMgr.GetRefusePhoneLoginTime() - DateTime_Ex.UtcNowToTimestamp_Second();
        var isForEver = CommonDataMgr.IsPhoneLoginForEver();
        m_BindTipTextLeft.Object.Active = m_BindDataRemainText.Object.Parent!.Active = remain > 0 && !isForEver;
        // Rounds up to whole days, so the last hours still count as one: 3600 seconds left give 1,
        // 86400 give 1 and 90000 give 2. From 0 downwards the number is hidden by the line above.
        m_BindDataRemainText.Value = ((remain + S_DaySeconds - 1) / S_DaySeconds).ToString(CultureInfo.InvariantCulture);
        m_BindTipTextRight.Value = Say(isForEver ? "@BindAccountTip4" : remain > 0 ? "@BindAccountTip2" : "@BindAccounTip3");
    }

    /// <summary>Makes room for the bar, or takes it back.</summary>
    private void ShowOrHideBindContent(bool isShowBindContent)
    {
        var isReview = CommonDataMgr.IsVerify();
        // Review mode has one fixed layout and ignores the argument. Otherwise the bar shifts the
        // menu by 46 units and the top of the panels by 45, and the upper buttons below by 60.
        // These numbers belong together and should be changed together.
        var (menu, top) = isReview ? (-248.5f, 296) : isShowBindContent ? (-341, 388) : (-295, 343);
        if (!isReview)
            m_UpperMenus.SetAnchorPosY(isShowBindContent ? -201 : -141);
        m_MenuPanel.SetAnchorPosY(menu);
        foreach (var panel in new[] { m_HotPanel, m_PVPPanel, m_GamblingPanel })
            panel.Rect.SetTop(top);
    }
}
