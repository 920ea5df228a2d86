/*
 * Shows the player's name, avatar, level, balances and lucky countdown, and keeps them current
 * while the page is open. Before the page is visible, ShowUser paints it from OauthDataMgr;
 * OnAfterVisible then requests the account centre, whose answer reaches InitView as an event and
 * adds the experience bar and the link rows. Events about VIP, avatar, frame or account read
 * OauthDataMgr again without a new request from here. The update callback rewrites the countdown
 * when the second changes. The banner is requested at initialization and after a change of
 * language, and its advert is removed when the page is destroyed.
 */
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>
/// The player's own page: who he is, his level and his balances. The other parts hold what he can link, and the ways to other pages.
/// </summary>
public partial class UIUserInfoChangePage : UIBaseChangePage
{
    /// <summary>The share of a full shower of coins that flies here, and the seconds by which it is late.</summary>
    private const float S_Flay = 0.1f;

    [Element] private NetImageComponent m_mAvatar = null!;
    [Element] private NetImage m_Farme = null!;
    [Element] private Text m_mNickName = null!;
    [Element] private Text m_mUserLevel = null!;
    [Element] private Text m_NextLvText = null!;
    [Element] private Text m_NextLvNumber = null!;
    [Element] private Text m_MoneyNumber = null!;
    [Element] private Text m_mBalance = null!;
    [Element] private Text m_mDiamondNum = null!;
    [Element] private Text m_CountDown = null!;
    [Element] private Image m_mExperienceBar = null!;
    [Element] private Image m_Lv = null!;
    [Element] private SceneObject m_LevelPanel = null!;
    [Element] private SceneObject m_TouristLevelPanel = null!;
    [Element] private SceneObject m_Red = null!;
    [Element] private SceneObject m_Crown = null!;
    [Element] private SceneObject m_CountDownBg = null!;
    [Element] private LayoutRect m_MoneyIcon = null!;
    [Element] private LayoutRect m_CoinIcon = null!;

    /// <summary>The second in which the lucky time was last written.</summary>
    private long mLuckyShownAt;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    public static void ShowUserInfoChange() => UIPageManager.OpenChangePage<UIUserInfoChangePage>();

    /// <summary>Coins or cash fly from a point of the screen to the balance, if the page shows.</summary>
    public static void ShowEffect(Vector2 pos, bool IsCoin)
    {
        if (UIPageManager.CurUIBaseChangePage is not UIUserInfoChangePage page)
            return;
        // The flight ends at the icon of the balance concerned. Its world position is turned into
        // a screen point because pos is one as well.
        var target = Camera.Main!.ToScreen((IsCoin ? page.m_CoinIcon : page.m_MoneyIcon).WorldPosition);
        if (IsCoin)
            UICoinFlayEffect.GetUICoinFlayEffectWidget(page.transform, page)?.ShowCoinFlay(S_Flay, pos, target, S_Flay);
        else
            UIMoneyFlayEffect.GetUIMoneyFlayEffectWidget(page.transform, page)?.ShowMoneyFlay(S_Flay, pos, target, S_Flay);
    }

    /// <summary>The rest of a lucky time: "00:00:59", or from a day on "1 D 01:01:01".</summary>
    public static string CountDownText(long seconds)
    {
        // For example, 90061 seconds are 1 day, 1 hour, 1 minute and 1 second. Below 86400 seconds
        // Days is 0 and the day part is left out.
        var left = TimeSpan.FromSeconds(seconds);
        return (left.Days > 0 ? $"{left.Days} {Say("@super_lotto_day")} " : "") + DateTime_Ex.TimeSpanFormat_HMS(left, ":");
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        RequestBanner();
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        UIHeadInforPopup.HideUIHeadInforPopup();
        ShowEntries();
        ShowUser();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<AccountCenterResponseModel>(UIEventUsage.ResponseGetUserCenter, (_, center) => InitView(center));
        // This handler and the three below take no data from their events. They read OauthDataMgr
        // again, so it has to be up to date before the event is raised.
        Listen(UIEventUsage.Notify_AccountReflush, _ => ShowBalances());
        Listen(UIEventUsage.ResponseVipReflush, _ => ShowUser());
        Listen(UIEventUsage.ResponseSetAvatar, _ => ShowUser());
        Listen<SetFramesInfo>(UIEventUsage.ResponseSetFrame, (_, _) => ShowUser());
        ListenToLinks();
        ListenToBanners();
    }

    protected override void OnAfterVisible()
    {
        // Keeps UpdateCall running, without which the lucky countdown would stand still between
        // two calls of ShowUser.
        RegisterUpdateCallback(UpdateCallbackUsage.Update, false);
        // Asked for on each showing of the page; the answer comes back as ResponseGetUserCenter
        // and goes to InitView.
        m_mNickName.Object.FillFrom(static () => AccountModuleManager.RequestUserCenter(true), static () => true);
        AccountModuleManager._isMaterialPopEntry = false;
        // Who has just seen that a prize has arrived is asked for a rating, once for each version.
        var hasRated = ApplicationManager.mAppVersion == AccountDataMgr.mLastShowStarsRatingVersion;
        var comesFromPrizes = UIPageManager.PreviousPageMatchPage == NameDefine.UIMyPrizesPageName;
        if (comesFromPrizes && !hasRated && AccountDataMgr.IsCompletedPrizeOrder())
            UIStarsRatingPage.ShowStarsRatingView();
    }

    protected override void OnBeforeDestroyed()
    {
        base.OnBeforeDestroyed();
        // Keeps the advert stored for this location from outlasting the page.
        AdvertDataMgr.S_Instance.RemoveNormalAd(AdvertLocation.UIUserInfoChangePage);
    }

    /// <summary>The banner's words come from the server.</summary>
    protected override void OnNotifySwitchLanguage(int messageId)
    {
        base.OnNotifySwitchLanguage(messageId);
        // The order counts: the network manager changes its language, the advert in the old
        // language goes, and only then does RequestBanner ask again.
        UnityNetworkManager.SwitchLanguage();
        AdvertDataMgr.S_Instance.RemoveNormalAd(AdvertLocation.UIUserInfoChangePage);
        RequestBanner();
    }

    protected override void UpdateCall()
    {
        // Compares whole seconds, so the texts are not rewritten on each update. ShowLucky stores
        // the second itself, so a call from ShowUser counts too.
        if (mLuckyShownAt != DateTime_Ex.UtcNowToTimestamp_Second())
            ShowLucky();
    }

    private void ShowLucky()
    {
        mLuckyShownAt = DateTime_Ex.UtcNowToTimestamp_Second();
        var left = AccountDataMgr.mLuckyDownTimeSecond;
        var isForEver = AccountDataMgr.CheckIsLucky() == LuckyType.PermanentLucky;
        // Zero still counts as running: at 0 the countdown reads "00:00:00", and at -1 the
        // background is switched off unless the luck is permanent.
        var isForNow = AccountDataMgr.CheckIsLucky() == LuckyType.TempLucky && left >= 0;
        m_CountDownBg.Active = isForEver || isForNow;
        m_CountDown.Value = isForNow ? CountDownText(left) : Say(isForEver ? "@My_Level_Permanent" : "@MyEarning_Noble_Tips");
    }

    private void InitView(AccountCenterResponseModel center)
    {
        // At the top the bar is set to full without dividing, so it does not matter then whether
        // any span is left between currentLevelExper and nextExper.
        var isTop = center.exper >= center.nextExper;
        m_NextLvText.Value = Say(isTop ? "@My_Level_MaxLevel" : "@User_conter_Until_Next_Lv");
        m_NextLvNumber.Object.Active = !isTop;
        m_NextLvNumber.Value = $"{center.nextExper - center.totalExper}";
        // A float, so that the division below keeps its fraction. With currentLevelExper 100,
        // nextExper 300 and exper 150, gained is 50 and the bar shows 50 / 200 = 0.25.
        float gained = center.exper - center.currentLevelExper;
        m_mExperienceBar.FillAmount = isTop ? 1 : gained / (center.nextExper - center.currentLevelExper);
        ShowUser();
        ShowLinks(center);
    }

    /// <summary>What the app knows already is shown at once; the server's answer brings that up to date.</summary>
    private void ShowUser()
    {
        // May be null; the level then counts as 0, the avatar gets no frame and the name cannot be
        // edited.
        var user = OauthDataMgr.UserOauthInfor;
        var isGuest = OauthDataMgr.CheckIsVisitor();
        var level = user?.level ?? 0;
        m_mNickName.Value = OauthDataMgr.NickName;
        // Icon and button change together, so the pencil never stands beside a dead button. A
        // guest, a null user or an editNameNum of 0 turns both off.
        m_NameEditIcon.Active = m_NameBtn.Enabled = !isGuest && user is { editNameNum: > 0 };
        m_mAvatar.ShowAvatar(OauthDataMgr.UserAvatar, m_Farme, user?.avatarFrame);
        m_Crown.Active = OauthDataMgr.CheckIsRechargeUser();
        m_Lv.ShowLevel(level);
        // The written level appears at level 0 only; from level 1 on, m_Lv alone shows it.
        m_mUserLevel.Object.Active = level == 0;
        m_mUserLevel.Value = $"LV{level}";
        m_TouristLevelPanel.Active = isGuest;
        // Guests get the tourist panel instead. When the configuration switches the level view
        // off, a player who is logged in sees neither panel.
        m_LevelPanel.Active = !isGuest && !UIEntryConfig.DisableViewMyLevelSwitch();
        // Shown until some text is stored under this key; what the text says makes no difference.
        m_Red.Active = PlayerPrefsManager.GetString(PlayerPrefsKeyDefine.IsOneEntryMyLevel, "").Length == 0;
        ShowBalances();
        ShowLucky();
    }

    private void ShowBalances()
    {
        // Dashes stand for a guest's cash whatever UserMoney holds, while coins and diamonds are
        // shown to guests as well.
        m_MoneyNumber.Value = OauthDataMgr.CheckIsVisitor() ? "- -" : Cash(OauthDataMgr.UserMoney);
        m_mBalance.Value = Coins(OauthDataMgr.UserConin);
        m_mDiamondNum.Value = Coins(OauthDataMgr.UserDiamond);
    }
}
