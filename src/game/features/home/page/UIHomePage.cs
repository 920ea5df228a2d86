/*
 * Runs the life of the home page: what is fetched once, what is refreshed at each showing, and how
 * answers reach the view. GetUIComponentReference must come before OnInitialed, which already uses
 * the carousel. OnBeforeVisible draws at once from the index held in CommonDataMgr; DelayShow then
 * sends the requests over several frames. Answers come back as events: a new index redraws games,
 * account bar and buttons, while an error falls back on the held one. OnBeforeInVisible takes back
 * what a showing set up, so a change to one of the two usually needs its counterpart in the other.
 */
using System.Collections;

namespace Qel.Brenlo;

/// <summary>
/// The page between the games: tabs with their cards, a carousel, buttons that come and go, and the bar at its foot. Each time it shows it
/// asks for all that may be new. The other parts hold the lists of games, the buttons, the waiting jump and the tutorials.
/// </summary>
public partial class UIHomePage : UIBaseChangePage
{
    private const string S_InApp = "1";
    private const float S_KeptSeconds = 300;

    [Element] private LayoutRect m_Bottom = null!;
    [Element] private SceneObject m_HomeDefaultStyle = null!;
    [Element] private SceneObject m_HomeDefaultStyleHeadI = null!;

    /// <summary>Adverts that pop up anywhere have to wait for the tutorial.</summary>
    private bool mIsSettingAnyWherePopBlock;

    /// <summary>
    /// A static constructor runs once, before the first instance is made or a static member is
    /// used, so this call comes ahead of a tab being remembered or a jump being noted.
    /// </summary>
    static UIHomePage() => PlayerEnd.Resets(typeof(UIHomePage));

    /// <summary>The bar at the foot: this one, or in review mode the other.</summary>
    public UIHomeNormalWidget? UIHomeNormalWidget { get; private set; }

    /// <summary>
    /// InitButtonView sets the one bar to null when it chooses the other, so after it has run at
    /// most one of the two properties is filled.
    /// </summary>
    public UIHomeReviewWidget? UIHomeReviewWidget { get; private set; }

    public static void OnPartyButtonClick() =>
        UIPageManager.ShowPopWindow<UIPromotionPage>(NameDefine.UIPromotionPopWindowName, PathDefine.UIPromotionPopWindowPath);

    /// <summary>
    /// Holds what is needed once per page object. Requests that must be repeated at each showing
    /// belong in DelayShow.
    /// </summary>
    protected override void OnInitialed()
    {
        base.OnInitialed();
        MaxAliveAfterInActivte = S_KeptSeconds;
        RechargeModuleManager.RequestGetRecharge(S_InApp, RechargeType.Normal, false, true);
        WatchAdvertModuleManager.RequestGetAdvert_Video(AdvertLocation.HomeTrigger, false);
        MissionMuduleManager.RequestGetMissioinList(false);
        // This window is also named in S_UnlockBystanders, the list that IsShowUnlockMask hands
        // over when it checks for open windows.
        UIPageManager.ShowPopWindow<UIOnePurchaesWinningPrize>(
            NameDefine.UIOnePurchaesWinningPrizeName, PathDefine.UIOnePurchaesWinningPrizePath, isBelongCurPage: false);
        InitialCarousel();
    }

    protected override void GetUIComponentReference()
    {
        base.GetUIComponentReference();
        mTopProductIconLayoutController = m_Carousel.Object.Get<UISimpleHorzontialCarouselLayoutController>()!;
        m_HotScrollRect = m_HotPanel.Get<ScrollView>()!;
        m_PVPScrollRect = m_PVPPanel.Get<ScrollView>()!;
        m_BoCaiScrollRect = m_GamblingPanel.Get<ScrollView>()!;
    }

    protected override void RegisterButtonEvent() => m_BindAccountContent.Clicked += OnBindAccountClick;

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        if (UIHomeModule_Guide.CheckIfNeedShowGuide())
        {
            // Remembers that the block was set. The tutorial may be over by the time the page
            // hides, and asking CheckIfNeedShowGuide again would then leave the block in place.
            mIsSettingAnyWherePopBlock = true;
            UIAnyWherePopwinController.S_Instance.BlockAnyWherePopwindowShow_Page(this);
        }
        ShowBindAccountView();
        SciboSocketClient.StartSicboSocket();
        MatchInforSocketClient.StartMatchSocket();
        VirtualCupSocketClient.StartVirtualCupSocket();
        TreasureSocketClient.StartTreasureSocket();
        NFLSocketClient.StartNFLSocket();
        MLBSocketClicket.StartMLBSocket();
        NBASocketClicket.StartNBASocket();
        // Comes before ShowKnownMenus, which puts the recharge button back if the held index still
        // offers it.
        InitButtonView();
        // Must come before ShowGameType: if the chosen tab is already the current one, ShowTabs
        // doesn't switch the panels itself.
        FillPanels();
        // The first time it shows what the last start knew, until there is an answer.
        if (m_HomeDefaultStyle.Active && CommonDataMgr.mCommonIndexModel is { } known)
            ShowGameType(known);
        ShowKnownMenus();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        StartCoroutine(DelayShow());
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Ends a search for opened games that is still waiting for windows to close, so that it
        // can't point at a card of a hidden page.
        StopCoroutine(mLoopShowUnlockMask);
        mLoopShowUnlockMask = null;
        // An unlocking hint stops the carousel and starts it again at the tap. If the page hides
        // before that tap, the carousel would otherwise stand still at the next showing.
        mTopProductIconLayoutController.mIsAutoPlay = true;
        if (mIsSettingAnyWherePopBlock)
        {
            mIsSettingAnyWherePopBlock = false;
            UIAnyWherePopwinController.S_Instance.UnBlockAnyWherePopwindowShow_Page(this);
        }
        UpdateGameEntryView();
        // The panels themselves stay. The empty list makes FillPanels apply the current tab when
        // the page shows again.
        mGamePanel.Clear();
    }

    protected override void OnNotifySwitchLanguage(int messageId)
    {
        base.OnNotifySwitchLanguage(messageId);
        // Sets the texts of the bar again, as they are looked up through Say at the time of
        // drawing.
        ShowBindAccountView();
        UpdateGameEntryView();
        CreateAnsShowDynamincMenuItem();
        // A hidden page needs no request now, because DelayShow asks for the index at the next
        // showing.
        if (!mIsActivite)
            return;
        // The names of the games come from the server.
        UnityNetworkManager.SwitchLanguage();
        CommonMuduleManager.RequestGetCommonIndex(S_InApp, false);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<AdvertLocation, ResponseModelOfListOfAdvertResponseModel?, HttpErrorResponse?>(
            UIEventUsage.ResponseGetAdvertConfigure, OnResponse_GetAdvertisemen);
        // The bar at the foot listens to this event and the next one too, and updates its own
        // buttons; this page need not call it.
        Listen<CommonIndexModel>(UIEventUsage.ResponseGetCommonIndex, OnResponseGetCommonIndex);
        Listen(UIEventUsage.ResponseGetCommonIndexError, OnResponseGetCommonIndexError);
        Listen(UIEventUsage.Notify_OneDayPass, OnNotifyOneDayPass);
        Listen<HttpErrorResponse?, ResponseModelOfNewMissionWithMemberResponse?>(
            UIEventUsage.ResponseOnlineTimeReceive, OnResponseOnlineTimeReceive);
        Listen<WatchAdvertResponse?, HttpErrorResponse?>(UIEventUsage.ResponseGetWatchAdvertAward, OnResponseGetWatchAdvertAward);
        Listen<List<RechargeInfo>>(UIEventUsage.ResponseGetPromotion, OnResponseGetRechargeDiamondData);
        Listen<AccountMemberInfo>(UIEventUsage.ResponseWatchAd, OnResponseWatchAd);
        Listen(UIEventUsage.UINotifyGuide_CompleteShowChangeUserName, OnUINotifyGuide_CompleteShowChangeUserName);
        Listen<GameLockInfoResponse?, string>(UIEventUsage.ResponseGameLockInfo, OnResponseGameLockInfo);
        Listen<bool>(UIEventUsage.NotifyAppFocusChange, OnNotifyAppfocusChange);
        Listen(UIEventUsage.IOSWebviewBackClick, OnIOSWebviewBack);
    }

    /// <summary>Chooses the bar at the foot, and takes buttons away whose offer must be confirmed first.</summary>
    private void InitButtonView()
    {
        // Goes in both modes. Outside review mode ShowKnownMenus or the next answer brings it back
        // when DiscountNum is at least 1.
        RemoveOrAddDynamicMenu(HomeDynamincMenu.LimitedRecharge, false, false);
        if (CommonDataMgr.IsVerify())
        {
            RemoveOrAddDynamicMenu(HomeDynamincMenu.Event, false, false);
            // The bar that isn't wanted is hidden and forgotten, so it is asked for afresh should
            // the mode change back. The ?. covers a page that never had it.
            UIHomeNormalWidget?.HidePage(true);
            UIHomeNormalWidget = null;
            UIHomeReviewWidget ??= UIHomeReviewWidget.GetUIHomeReviewWidget(this, m_Bottom.Object);
            UIHomeReviewWidget?.ShowPage();
        }
        else
        {
            UIHomeNormalWidget ??= UIHomeNormalWidget.GetUIHomeNormalWidget(this, m_Bottom.Object);
            UIHomeNormalWidget?.ShowPage();
            UIHomeReviewWidget?.HidePage(true);
            UIHomeReviewWidget = null;
        }
        TreasureDataMgr.S_Instance.isOpenTreasureEntry = !UIEntryConfig.DisableSuperTreasureSwitch();
    }

    /// <summary>What follows the showing, spread over some frames so that the page moves at once.</summary>
    private IEnumerator DelayShow()
    {
        TreasureDataMgr.S_Instance.isOpenStorePop = false;
        m_HomeDefaultStyleHeadI.Active = false;
        WalletParts.ShowTopBar();
        yield return AsyncManager.WaitFor_Null;

        HomeMusic.Play();
        // While a new member's name is pending, guests alone get the step now. A registered member
        // gets it from OnUINotifyGuide_CompleteShowChangeUserName once the name is settled. This
        // waits until the step is put up, not until it is tapped.
        yield return ShowGuideStep1(isCheckVisitor: IsNamePending);
        yield return AsyncManager.WaitFor_Null;

        // Takes the video button out and forces a fresh layout of the row even if it wasn't there.
        // ShowKnownMenus then adds it again if the held index allows it.
        RemoveOrAddDynamicMenu(HomeDynamincMenu.AwardAD, false, true);
        ShowKnownMenus();
        // Asks for news at once and then goes on beside this coroutine, which doesn't wait for it.
        StartCoroutine(FollowNews());
        // What the last answer said shows meanwhile; after a failure this asks again once the network is back.
        transform!.GetOrAdd<RequestedContent>().Ask(RequestIndex, static () => true, isQuiet: true);
        CommonMuduleManager.RequestGetShareQRCode();
        // The chests' button says whether one is free.
        m_UpperMenus.Object.GetOrAdd<RequestedContent>()
            .Ask(static () => TreasureBoxModuleManager.RequestGetLuckDrawInfo(false), static () => true, isQuiet: true);
        yield return AsyncManager.WaitFor_Null;

        // Must run before the next line, which sets IsLoginEntry to "0". CheckNewUser looks for
        // "1" to greet a player who has just logged in, and the reset keeps later showings from
        // greeting again.
        CheckNewUser();
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.IsLoginEntry, "0");
        DelayDoCheckJump(AsyncManager.WaitFor_Null);
        CommonMuduleManager.RequestGetCommonTime();
        yield return AsyncManager.WaitFor_Null;

        // The wallet is asked for only while none is held; later showings do with the one that is
        // there.
        if (AccountDataMgr.walletResponseInfo is null)
            AccountModuleManager.ReuqestMyWallet();
    }

    /// <summary>Greets a new player with an advert, and with what came with the account.</summary>
    private static void CheckNewUser()
    {
        // The tutorial has the screen to itself, so neither advert nor gifts are brought up beside
        // it.
        if (UIHomeModule_Guide.CheckIfNeedShowGuide())
            return;
        var isReview = CommonDataMgr.IsVerify();
        if (!isReview && PlayerPrefsManager.GetString(PlayerPrefsKeyDefine.IsLoginEntry, "") == "1")
            WatchAdvertModuleManager.RequestGetAdvert(AdvertLocation.GuestAdvert, false);
        // Null or an empty list means that nothing came with the account, and the popup and the
        // request below are left out.
        if (OauthDataMgr.UserOauthInfor?.newRegisterItems is not { Count: > 0 } items)
            return;
        if (isReview)
            items.RemoveAll(static item => item.ItemId == BusiType.Dollar);
        UIHomeAutoPopupManager.AddPushPageToMap((int)HomeAutoPopWindoeWidgetUsage.NewUserReward,
            NameDefine.UIMultiplePrizeConfirmPageName, PathDefine.UIMultiplePrizeConfirmPagePath, 0, null, true);
        AccountModuleManager.RequestUserCenter(isShowMask: false);
    }

    private void OnResponseGetCommonIndex(int messageId, CommonIndexModel index)
    {
        // Games are drawn first, because the search started below asks the cards whether their
        // game has just opened.
        ShowGameType(index);
        ShowBindAccountView();
        // During the tutorial no search is started, so the two kinds of hint don't compete. The
        // handle is kept for OnBeforeInVisible to stop it.
        if (!UIHomeModule_Guide.CheckIfNeedShowGuide())
            mLoopShowUnlockMask = StartCoroutine(IsShowUnlockMask());
        // The switch is read here as well as in InitButtonView, so a new index takes effect
        // without another showing.
        TreasureDataMgr.S_Instance.isOpenTreasureEntry = !UIEntryConfig.DisableSuperTreasureSwitch();
        ShowDynamicMenus(index);
    }

    private static void RequestIndex() => CommonMuduleManager.RequestGetCommonIndex(S_InApp, true);

    /// <summary>Without an answer the games and buttons of the last one show.</summary>
    private void OnResponseGetCommonIndexError(int messageId)
    {
        // With nothing held either, the default view stays. Unlike a fresh answer, the fallback
        // starts no search for opened games.
        if (CommonDataMgr.mCommonIndexModel is not { } index)
            return;
        ShowGameType(index);
        ShowDynamicMenus(index);
    }

    private void OnResponse_GetAdvertisemen(
        int messageId, AdvertLocation location, ResponseModelOfListOfAdvertResponseModel? reply, HttpErrorResponse? error)
    {
        var adverts = AdvertDataMgr.S_Instance;
        // Other locations and failed requests are passed over here; the advert is taken from
        // AdvertDataMgr and not from the reply.
        if (location == AdvertLocation.HomeAlert && error is null)
            adverts.AddAdvertPopWindowByConfigure(adverts.GetNextAdvertConfigureModel(AdvertLocation.HomeAlert));
    }

    private void OnNotifyOneDayPass(int messageId)
    {
        RemoveOrAddDynamicMenu(HomeDynamincMenu.DayOnline, false, false); // until the new day's counts have come
        NoticeMuduleManager.RequestGetCommonVersion();
        // FollowNews looks at this flag about once a second and asks when no window is open. The
        // version above is requested at once and doesn't wait for that.
        mIsNewsDue = true;
    }

    private void OnResponseOnlineTimeReceive(int messageId, HttpErrorResponse? error, ResponseModelOfNewMissionWithMemberResponse? reply)
    {
        // On failure the button stays, so the player can try again.
        if (error is not null)
        {
            Tell(error.message);
            return;
        }
        APPFunctionJumpManager.S_Instance.EntryMultiplePrize(reply?.data?.memberInfo?.items, null, true, AdvertHomeLocation.None, false);
        // The button goes until the index asked for below arrives. If that says onlineReward 0 but
        // OnlineReceiveTime 600, ShowDynamicMenus adds it again, as one of the two is above 0.
        RemoveOrAddDynamicMenu(HomeDynamincMenu.DayOnline, false, false);
        CommonMuduleManager.RequestGetCommonIndex(S_InApp, true);
    }

    private void OnResponseGetWatchAdvertAward(int messageId, WatchAdvertResponse? reply, HttpErrorResponse? error) => Tell(error?.message);

    private static void OnResponseGetRechargeDiamondData(int messageId, List<RechargeInfo> offers) =>
        UIRechargeOfferPopup.ShowOffers(offers);

    /// <summary>A frame for the avatar has been earned by videos: it can be put on at once.</summary>
    private void OnResponseWatchAd(int messageId, AccountMemberInfo member)
    {
        // The account is updated whether or not a frame came with the answer; without a first item
        // there is no popup.
        OauthDataMgr.UpdateAccount(member, false, true);
        if (member.items.GetFirstItem() is { } frame)
            UIImageTipsPopupPage.ShowTipsPop("@SUCCESS", frame.ItemPic ?? "", "@Apply", "@shareBtnTxt", false,
                WalletParts.Days(frame.ItemNum),
                () => AccountModuleManager.RequestSetFrames($"{frame.ItemId}"),
                static () => APPFunctionJumpManager.S_Instance.ShareText("", true, ShareType.CommonShare), null, 0);
    }

    /// <summary>
    /// Passes false because the name is settled now, so the step is no longer kept for guests.
    /// ShowGuideStep1 still checks that the tutorial is wanted.
    /// </summary>
    private void OnUINotifyGuide_CompleteShowChangeUserName(int messageId) => StartCoroutine(ShowGuideStep1(isCheckVisitor: false));

    private void OnNotifyAppfocusChange(int messageId, bool isFocus)
    {
        if (!isFocus)
            return;
        // Losing the focus is ignored; coming back marks the news as due for FollowNews and asks
        // for the index at once, whose answer redraws the page.
        mIsNewsDue = true;
        CommonMuduleManager.RequestGetCommonIndex(S_InApp, false);
    }

    private void OnIOSWebviewBack(int messageId) => CommonMuduleManager.RequestGetCommonIndex(S_InApp, false);
}
