/*
 * Switches one content area between the list of earnings and the list of friends.
 * ShowMyInviteMenuEnum picks a tab; TrySwitchMenu hides the active widgets and has the chosen one
 * load from its first page, and an empty list brings up the no-data widget in the same area. The
 * selected tab is static, so it belongs to the type and not to one page object. On hiding it is
 * stored for the way back and then set to None.
 */
namespace Qel.Brenlo;

/// <summary>What the player's invitations have brought in: the earnings on one tab, the friends on the other.</summary>
public class UIMyInvitationInforPage : UIBaseChangePage
{
    private const string S_MenuParameter = "menuName";

    /// <summary>
    /// The order of the tabs: the menu items are paired with this array by position.
    /// </summary>
    private readonly MyInviteMenuEnum[] mAllMyInviteMenuEnums = [MyInviteMenuEnum.TotalReward, MyInviteMenuEnum.MyFriend];
    private List<UIMyInvitationMenuItem> mAllUIMyInvitationMenuItems = [];

    [Element] private Button m_BackButton = null!;
    [Element] private SceneObject m_TopMenuAreaParent = null!;
    [Element] private SceneObject m_ContentArea = null!;

    static UIMyInvitationInforPage() => PlayerEnd.Resets(typeof(UIMyInvitationInforPage));

    public static MyInviteMenuEnum CurMyInviteMenuEnum { get; private set; } = MyInviteMenuEnum.None;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    public static UIMyInvitationInforPage? ShowMyInviteInforPage(MyInviteMenuEnum menuEnum)
    {
        var page = UIPageManager.OpenChangePage<UIMyInvitationInforPage>();
        page?.ShowMyInviteMenuEnum(menuEnum);
        return page;
    }

    /// <summary>Shows a tab from its first page.</summary>
    public void ShowMyInviteMenuEnum(MyInviteMenuEnum menuEnum)
    {
        // Without this, asking for the tab already selected would make TrySwitchMenu return early,
        // and its list would not load again.
        CurMyInviteMenuEnum = MyInviteMenuEnum.None;
        TrySwitchMenu(menuEnum);
        // Comes after the switch, so that the items are drawn with the new selection.
        CreateAndShowMyInviteMenu();
    }

    protected override void RegisterButtonEvent() => m_BackButton.Clicked += OnBackMenuClickBackPage;

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<MyInviteResponse?, HttpErrorResponse?, int>(UIEventUsage.ResponseGetMyInvited, OnResponseGetMyInvitrInfor);
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        UIHeadInforPopup.HideUIHeadInforPopup();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // A friend may have finished since the balances were last sent.
        AccountModuleManager.RequestUserCenter(false);
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UIMyInvitationInforPage, false);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Must be stored before the selection is cleared below, or None would be restored on the
        // way back.
        AddBackPageParameters(S_MenuParameter, CurMyInviteMenuEnum);
        RegisterBackPageProcess();
        CurMyInviteMenuEnum = MyInviteMenuEnum.None;
    }

    protected override void OnBackPageProcessCallback(UIBaseChangePage uIBaseChange, Dictionary<string, object?> parameters)
    {
        // Before the base, which forgets the parameters.
        if (uIBaseChange is UIMyInvitationInforPage page && parameters.GetValueOrDefault(S_MenuParameter) is MyInviteMenuEnum menu)
            page.ShowMyInviteMenuEnum(menu);
        base.OnBackPageProcessCallback(uIBaseChange, parameters);
    }

    protected override void OnBackMenuClickBackPage() => UIPageManager.BackPage();

    private void CreateAndShowMyInviteMenu()
    {
        mAllUIMyInvitationMenuItems = m_TopMenuAreaParent.Items<UIMyInvitationMenuItem>(mAllMyInviteMenuEnums.Length,
            PathDefine.UIMyInvitationMenuItemPath);
        foreach (var (item, menu) in mAllUIMyInvitationMenuItems.Zip(mAllMyInviteMenuEnums))
            item.ShowItemView(menu, CurMyInviteMenuEnum, TrySwitchMenu);
    }

    private void TrySwitchMenu(MyInviteMenuEnum menu)
    {
        // Pressing the tab already shown does not reload its list.
        if (menu == CurMyInviteMenuEnum)
            return;
        CurMyInviteMenuEnum = menu;
        mAllUIMyInvitationMenuItems.ForEach(item => item.UpdateSelectMenu(menu));
        // FindAll gathers the active widgets into a list of its own before the first is hidden, so
        // the loop does not depend on what hiding does to the collection. The no-data widget is
        // hidden here too if it is showing.
        foreach (var widget in mAllContainWidgets.FindAll(static widget => widget.mIsActivite))
            widget.HidePage();
        if (menu == MyInviteMenuEnum.TotalReward)
            UIMyInVitationTotalWidget.ShowMyInvitation_Total(this, m_ContentArea)?.ShowList(OnInviteDataEmptyFuc);
        else
            UIMyInVitationMyFriendWidget.ShowMyInvitation_Friend(this, m_ContentArea)?.ShowList(OnInviteDataEmptyFuc);
    }

    private void OnInviteDataEmptyFuc() => UIMyInVitationNoDataWidget.ShowMyInvitation_NoData(this, m_ContentArea)?.ShowPage();

    private void OnResponseGetMyInvitrInfor(int messageId, MyInviteResponse? earnings, HttpErrorResponse? error, int page)
    {
        // The items read their totals from InviteDataMgr, not from this answer. After an error
        // they keep the text they have.
        if (error is null)
            mAllUIMyInvitationMenuItems.ForEach(static item => item.UpdateMenuView());
    }
}
