/*
 * Puts the bar on the screen and answers its buttons. The static methods get the bar from
 * UIPageManager and pass the wanted balances and the back check to ShowWindow, which keeps both in
 * fields and draws the balances. A page change reaches the bar through OnNotifyBeforeChangePage,
 * which redraws what depends on the page and deals with the widget of the draws. Presses on back,
 * avatar and inbox are handed to AfterDraw as a place and an action. The flight effects and the
 * widget are made on first use and kept in fields.
 */
using System.Numerics;
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>
/// The bar over most pages: at home the player, elsewhere the way back; balances, inbox, messages, clock. Pages ask for it with the
/// balances they want when they become visible. While it does not show, everything but showing it does nothing.
/// </summary>
public partial class UIHeadInforPopup : UIBasePopWindow
{
    /// <summary>Asked before the back button leaves the page; false keeps it.</summary>
    private Func<bool>? mBeforeBackPageAct;

    /// <summary>
    /// Null until the first flight of a showing. OnBeforeInVisible sets both effect fields back to
    /// null, so an effect is not carried over to the next showing.
    /// </summary>
    private UICoinFlayEffect? mUICoinFlayEffect;
    private UIMoneyFlayEffect? mUIMoneyFlayEffect;
    /// <summary>
    /// Unlike the two effects, this outlives a showing: OnBeforeInVisible leaves it alone, and
    /// OnNotifyBeforeChangePage hides it or takes off its callbacks.
    /// </summary>
    private UIOnepushChaseHeadWidget? mUIOnepushChaseHeadWidget;

    static UIHeadInforPopup() => PlayerEnd.Resets(typeof(UIHeadInforPopup));

    /// <summary>What the pages of the draws add to the bar.</summary>
    public UIOnepushChaseHeadWidget? MUIOnepushChaseHeadWidget =>
        mUIOnepushChaseHeadWidget ??= UIOnepushChaseHeadWidget.GetHeadWidget(transform, this);

    /// <summary>Shows the bar with these balances. The function is asked before the back button leaves the page.</summary>
    public static UIHeadInforPopup? ShowUIHeadInforPopup(List<HeadContentMenuEnum> menus, Func<bool>? backpageAct)
    {
        // Opened as not belonging to the current page, since the bar stays over page changes and
        // adapts itself in OnNotifyBeforeChangePage.
        var bar = UIPageManager.ShowPopWindow<UIHeadInforPopup>(
            NameDefine.UIHeadInforPopupName, PathDefine.UIHeadInforPopupPath, isBelongCurPage: false);
        // Runs on a bar that already showed as well, so the latest caller's balances and check
        // replace the earlier ones. Without a bar nothing is stored, and the caller gets null.
        bar?.ShowWindow(menus, backpageAct);
        return bar;
    }

    public static void ShowUIHeadInforPopupDefault(Func<bool>? backpageAct) =>
        ShowUIHeadInforPopup([HeadContentMenuEnum.Gold], backpageAct);

    public static void ShowCoinAndMoney(Func<bool>? backpageAct) =>
        ShowUIHeadInforPopup([HeadContentMenuEnum.Money, HeadContentMenuEnum.Gold], backpageAct);

    /// <summary>
    /// The lookup gives null when the bar does not show, and that null is passed on to
    /// HidePopwindow.
    /// </summary>
    public static void HideUIHeadInforPopup() => UIPageManager.HidePopwindow(TryGetUIHeadInforPopup());

    /// <summary>The bar, if it shows.</summary>
    public static UIHeadInforPopup? TryGetUIHeadInforPopup() =>
        UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UIHeadInforPopupName, 1) as UIHeadInforPopup;

    /// <summary>The same as a press of its back button, for the device's back key. A tutorial may keep presses away.</summary>
    public static void BackOperate()
    {
        // A real press arrives through Clicked, but here the handler is called directly, so the
        // test whether the button can be reached has to be made first.
        if (TryGetUIHeadInforPopup() is { } bar && Pointer.Reaches(bar.m_BackButton.Object))
            bar.OnBackButtonClick();
    }

    /// <summary>Coins fly from a point of the screen to the balance.</summary>
    public static void ShowCoinFlayEffect(float percent, Vector2 startScreenPoint, float extraDelay)
    {
        // The first flight of a showing makes the widget and later ones reuse it; if none can be
        // made, nothing flies. The end point is asked for at each call, so it follows the balances
        // that the bar shows by then.
        if (TryGetUIHeadInforPopup() is { } bar)
            (bar.mUICoinFlayEffect ??= UICoinFlayEffect.GetUICoinFlayEffectWidget(bar.transform, bar))
                ?.ShowCoinFlay(percent, startScreenPoint, bar.GetMenuIconScreenPoint(HeadContentMenuEnum.Gold), extraDelay);
    }

    public static void ShowMoneyFlayEffect(float percent, Vector2 startScreenPoint, float extraDelay)
    {
        // Works like the coin flight with its own cached widget, but ends at the Money icon.
        // ShowUIHeadInforPopupDefault asks for Gold alone; ShowCoinAndMoney asks for both.
        if (TryGetUIHeadInforPopup() is { } bar)
            (bar.mUIMoneyFlayEffect ??= UIMoneyFlayEffect.GetUIMoneyFlayEffectWidget(bar.transform, bar))
                ?.ShowMoneyFlay(percent, startScreenPoint, bar.GetMenuIconScreenPoint(HeadContentMenuEnum.Money), extraDelay);
    }

    public void ShowWindow(List<HeadContentMenuEnum> menus, Func<bool>? backpageAct)
    {
        // A null replaces the old check too. Otherwise the check of an earlier page could keep the
        // player on a page that set none.
        mBeforeBackPageAct = backpageAct;
        // A copy, so later changes to the caller's list do not reach the bar. ShowWindow_Previous
        // may pass in this very field, which works because the new list is filled before it is
        // assigned.
        mAllShowContentMenuEnums = [.. menus];
        ShowContentMenuItems();
    }

    /// <summary>
    /// For callers that already hold the bar; it shows Gold alone, as ShowUIHeadInforPopupDefault
    /// does.
    /// </summary>
    public void ShowWindow(Func<bool>? backpageAct) => ShowWindow([HeadContentMenuEnum.Gold], backpageAct);

    /// <summary>Keeps the balances as they are.</summary>
    public void ShowWindow_Previous(Func<bool>? backpageAct) =>
        ShowWindow(mAllShowContentMenuEnums.Count == 0 ? [HeadContentMenuEnum.Gold] : mAllShowContentMenuEnums, backpageAct);

    /// <summary>Offers to share, until the page changes.</summary>
    public void ShowShareButton() => m_ShareBtn.Object.Active = !CommonDataMgr.IsVerify();

    protected override void OnInitialed()
    {
        base.OnInitialed();
        MaxAliveAfterInActivte = -1;
        deviceNetworkManager = m_NetworkSignal.Object.GetAddComponentEx<DeviceNetworkManager>()!;
    }

    protected override void GetUIComponentReference()
    {
        base.GetUIComponentReference();
        // The mask's object has to carry this controller, because OnBeforeInVisible and
        // OnNotifySwitchLanguage use the field without a null check.
        mUIHeadBrocastController = m_MessageContentMask.Object.Get<UIHeadBrocastController>()!;
    }

    protected override void RegisterButtonEvent()
    {
        m_BackButton.Clicked += OnBackButtonClick;
        m_OnAvatar.Clicked += OnAvatarButtonClick;
        m_ShareBtn.Clicked += OnShareClick;
        m_InboxEntry.Clicked += OnInboxClick;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        ShowBaseView();
        ShowInboxEntry();
        ShowBrocastMessage();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<string, string>(UIEventUsage.NotifyBeforeChangePage, OnNotifyBeforeChangePage);
        Listen(UIEventUsage.Notify_AccountReflush, OnNotify_AccountReflush);
        Listen<SetFramesInfo>(UIEventUsage.ResponseSetFrame, OnResponseSetFrame);
        Listen(UIEventUsage.ResponseSetAvatar, OnResponseSetAvatar);
        Listen<AccountCenterResponseModel>(UIEventUsage.ResponseGetUserCenter, OnResponseGetUserCenter);
        Listen(UIEventUsage.ResponseVipReflush, OnResponseVipReflush);
        Listen<CommonIndexModel>(UIEventUsage.ResponseGetCommonIndex, OnResponseGetCommonIndex);
        Listen<BadgeModel>(UIEventUsage.ResponseGetCommonData, OnResponseGetCommonData);
        Listen<NewMissionListResponse, bool>(UIEventUsage.ResponseGetMission, OnResponseGetMission);
        Listen(UIEventUsage.AppOnlineTimeline, OnAppOnlineTimeline);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // StartCoroutine does not wait for a routine to end, so InitView is not held up by the
        // network signal or the clock.
        StartCoroutine(ShowNetState());
        StartCoroutine(ShowSystemTime());
        InitView();
    }

    /// <summary>Effects end with the showing; the next ones are made anew.</summary>
    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Keeps a message that ends after the bar has gone from calling back into it. Removing a
        // handler that is not attached does nothing, so this also holds when no message was
        // running.
        mUIHeadBrocastController.OnCompleteTweenCallback -= OnUIHeadBrocastControllerCompleteShowItem;
        mUICoinFlayEffect = null;
        mUIMoneyFlayEffect = null;
    }

    protected override void OnNotifySwitchLanguage(int messageId)
    {
        base.OnNotifySwitchLanguage(messageId);
        // A message that runs to its end would come again in the old language.
        mUIHeadBrocastController.ClearAllContentItem(isDeleteShowingItems: true);
        // Comes before the request, so that the mission list is asked for after the network side
        // has changed its language.
        UnityNetworkManager.SwitchLanguage();
        MissionMuduleManager.RequestGetMissioinList(false);
    }

    private void OnNotifyBeforeChangePage(int messageId, string previousPage, string currentPage)
    {
        Pointer.Renew(m_BackButton.Object);
        ShowBaseView();
        // On the way to the two pages of the draws the widget stays and loses just its callbacks;
        // on the way to another page it is hidden if active. The field is read instead of the
        // property, because the property would create a widget merely to hide it.
        if (currentPage is NameDefine.UIOnePushchaseProductListPageName or NameDefine.UIOnePushchasePageName)
            mUIOnepushChaseHeadWidget?.RemoveAllCallback();
        else if (mUIOnepushChaseHeadWidget is { mIsActivite: true } widget)
            widget.HidePage();
        ShowInboxEntry();
    }

    private void OnBackButtonClick()
    {
        // Without a current page this is null, which matches neither trace nor any named place, so
        // the press goes straight to OnBackClick.
        var page = UIPageManager.CurUIBaseChangePage?.PageName;
        if (page == NameDefine.UISuperPickMainPageName)
            AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Click_on_the_Back_to_Home_buttonEvent);
        else if (page == NameDefine.UISuperLottoMainPageName)
            AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Click_the_Return_to_Home_buttonEvent);

        // Gives the place of the back press for pages that have one. From UISicboMainPageName it
        // is SicBoBack, and OnBackClick is handed to AfterDraw; a page that is not listed gives
        // None and goes back directly. A new page needs an entry here to take the first way.
        var place = page switch
        {
            NameDefine.UIWithdrawPageName => AdvertHomeLocation.WithdrawBack,
            NameDefine.UIOnePushchaseProductListPageName => AdvertHomeLocation.TreasureListBack,
            NameDefine.UIOnePushchasePageName => AdvertHomeLocation.TreasureRecordBack,
            NameDefine.UITaskMainPageName => AdvertHomeLocation.MissionBack,
            NameDefine.UIMatchListPageName => AdvertHomeLocation.MatchBack,
            NameDefine.UISuperPickMainPageName => AdvertHomeLocation.PickBack,
            NameDefine.UISuperLottoMainPageName => AdvertHomeLocation.LottoBack,
            NameDefine.UISuper5BallPageName => AdvertHomeLocation.Ball5Back,
            NameDefine.UIRankPageName => AdvertHomeLocation.RankBack,
            NameDefine.UIAllTransactionPageName => AdvertHomeLocation.TransactionsBack,
            NameDefine.UIVirtualCupMainPageName => AdvertHomeLocation.SimulateCupBack,
            NameDefine.UISicboMainPageName => AdvertHomeLocation.SicBoBack,
            _ => AdvertHomeLocation.None,
        };
        if (place == AdvertHomeLocation.None)
            OnBackClick();
        else
            AfterDraw(place, OnBackClick);
    }

    private void OnBackClick()
    {
        // Without a check the call gives null, and null != false is true, so the page goes back;
        // an explicit false alone keeps it. The field is read when this runs, not when the button
        // is pressed.
        if (mBeforeBackPageAct?.Invoke() != false)
            UIPageManager.BackPage();
    }

    private void OnAvatarButtonClick() => AfterDraw(AdvertHomeLocation.HomeAvatar, UIUserInfoChangePage.ShowUserInfoChange);

    private void OnInboxClick() => AfterDraw(AdvertHomeLocation.HomeMsg, APPFunctionJumpManager.S_Instance.EntryInboxPage);

    /// <summary>
    /// Starts at once, without the AfterDraw step that the avatar and the inbox take.
    /// </summary>
    private void OnShareClick() => APPFunctionJumpManager.S_Instance.ShareText("", true, ShareType.CommonShare);
}
