/*
 * Binds the profile page's buttons to their targets and decides which of them show.
 * RegisterButtonEvent joins each button to an action: those bound with ClickedAfterDraw name an
 * advert location and go through the advert gate first, while those bound with Clicked act at
 * once. Jump, History and ForMembers build such actions and run nothing themselves. ShowEntries
 * reads review mode, the switches and the player's data, and then fits the grid to the buttons
 * that are left.
 */
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>Where the page's buttons lead, and which of them are there. Before most the server may want a video to play.</summary>
public partial class UIUserInfoChangePage
{
    /// <summary>
    /// The upper limit for the columns; further entries go to the next row.
    /// </summary>
    private const int S_EntriesInRow = 4;

    [Element("mAvatar")] private Button m_UserIcon = null!;
    [Element] private SceneObject m_NameEditIcon = null!;
    [Element] private Button m_NameBtn = null!;
    [Element] private Button m_ViewBtn = null!;
    [Element] private Button m_LoginBtn = null!;
    [Element] private Button m_MoneyPanel = null!;
    [Element] private Button m_CoinPanel = null!;
    [Element] private Button m_DiamondPanel = null!;
    [Element] private Button m_VerfyEmail = null!;
    [Element] private Button m_VerifyPaypal = null!;
    [Element] private Button m_InvitationCode = null!;
    [Element] private Button m_BindPhone = null!;
    [Element] private Grid m_Entries = null!;
    [Element] private Button m_MyWallet = null!;
    [Element] private Button m_MyTransactions = null!;
    [Element] private Button m_AccountHistory = null!;
    [Element] private Button m_MyDividends = null!;
    [Element] private Button m_MyPrizes = null!;
    [Element] private Button m_Address = null!;
    [Element] private Button m_RedemptionCode = null!;
    [Element] private Button m_ShareBtn = null!;
    [Element] private Button m_SettingBtn = null!;
    [Element] private Button m_onClose = null!;

    /// <summary>
    /// Read at the click inside the lambdas below, but already at registration where one of its
    /// methods is passed directly. The instance must therefore exist when RegisterButtonEvent runs.
    /// </summary>
    private static APPFunctionJumpManager Hub => APPFunctionJumpManager.S_Instance;

    protected override void RegisterButtonEvent()
    {
        // The page only opens here; InitLlst has to be called on it, because that is what asks for
        // the frames.
        m_UserIcon.ClickedAfterDraw(AdvertHomeLocation.UserCenterAvatar,
            static () => UIPageManager.ShowPopWindow<UIAvatarPage>()?.InitLlst());
        m_NameBtn.Clicked += static () => UIChangeUserNamePopup.ShowChangeUserNamePop();
        m_ViewBtn.ClickedAfterDraw(AdvertHomeLocation.UserCenterView, OnViewLevel);
        m_LoginBtn.Clicked += Jump(ClickType.MyLevel);
        m_MoneyPanel.ClickedAfterDraw(AdvertHomeLocation.UserCenterCash, static () => Hub.EntryMyWallet(false));
        m_CoinPanel.ClickedAfterDraw(AdvertHomeLocation.UserCenterCoin, History(RecordType.RecordCoin));
        m_DiamondPanel.Clicked += History(RecordType.RecordDiamond);
        m_MyTransactions.ClickedAfterDraw(AdvertHomeLocation.UserCenterTransactions, OnMyTransactions);
        // Opens the same coin history as the coin panel, but under an advert location of its own.
        m_AccountHistory.ClickedAfterDraw(AdvertHomeLocation.UserCenterAccountHistory, History(RecordType.RecordCoin));
        m_MyWallet.ClickedAfterDraw(AdvertHomeLocation.UserCenterWallet, static () => Hub.EntryMyWallet(false));
        m_MyDividends.ClickedAfterDraw(AdvertHomeLocation.UserCenterDividends, Hub.EntryMyDividends);
        m_MyPrizes.ClickedAfterDraw(AdvertHomeLocation.UserCenterPrizes, Jump(ClickType.TreasureMyPrize));
        m_Address.ClickedAfterDraw(AdvertHomeLocation.UserCenterAddress, static () => Hub.EntryMyAddress(null));
        m_VerifyPaypal.Clicked += ForMembers(OnVerifyPaypal);
        m_VerfyEmail.Clicked += Jump(ClickType.BindEmail);
        m_BindPhone.Clicked += Hub.EntryBindPhone;
        m_InvitationCode.Clicked += ForMembers(Hub.EntryInviteCodePage);
        m_RedemptionCode.Clicked += ForMembers(static () => UIInputRedemptionCodePopWindow.ShowUIInputRedemptionCodePop());
        m_SettingBtn.ClickedAfterDraw(AdvertHomeLocation.UserCenterSetting, Hub.EntrySettingPage);
        m_ShareBtn.Clicked += AccountModuleManager.ShareInvitation;
        // The lambda reads both fields at the click, so it follows whatever banner is set by then.
        m_BannerPanel.Clicked += () => APPFunctionJumpManager.JumpTo(m_bannerClickJumpType, m_bannerClickValue);
        // Shares its handler with the back key, so both ways out pass the same advert location.
        m_onClose.Clicked += OnBackMenuClickBackPage;
    }

    protected override void OnBackMenuClickBackPage() =>
        AfterDraw(AdvertHomeLocation.UserCenterBack, static () => UIPageManager.BackPage());

    /// <summary>
    /// Returns an action that jumps when it is run, so the result can be passed wherever a click
    /// handler is expected.
    /// </summary>
    private static Action Jump(ClickType clickType) => () => APPFunctionJumpManager.JumpTo(clickType);

    private static Action History(RecordType kind) => () =>
        UIPageManager.ShowPopWindow<UIAccountHistoryPage>()?.ShowAllTransaction(kind);

    /// <summary>
    /// AdmitMember is asked at each click, not when the button is bound, so a player who has become
    /// a member meanwhile gets through. If it refuses, the action does not run.
    /// </summary>
    private static Action ForMembers(Action action) => () =>
    {
        if (Hub.AdmitMember())
            action();
    };

    private static void OnViewLevel()
    {
        Hub.EntryMyLevel();
        // Stored at each visit with the same value, so repeating it changes nothing.
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.IsOneEntryMyLevel, "Entry");
    }

    private static void OnMyTransactions()
    {
        // The header pop-up is opened before the jump to the transactions page.
        UIHeadInforPopup.ShowUIHeadInforPopupDefault(null);
        APPFunctionJumpManager.JumpToUIAllTransactionPage(TransactionGameType.ScoreGame, TradeTransactionTypeEnum.Settlemented, null);
    }

    private static void OnVerifyPaypal()
    {
        // The pattern needs loaded account data with a null or empty paypal. Data that is not
        // loaded, or an address already bound, takes the other branch, where the advert gate runs
        // with an action that does nothing.
        if (AccountDataMgr.accountCenterResponseModelInfo is { paypal: null or "" })
            UIInputBindPaypalPopWindow.Show();
        else
            AfterDraw(AdvertHomeLocation.UserCenterPaypal, static () => { });
    }

    /// <summary>Each can be switched off; review mode has none that leads to cash or prizes.</summary>
    private void ShowEntries()
    {
        var isReview = CommonDataMgr.IsVerify();
        m_MoneyPanel.Object.Active = !isReview && !UIEntryConfig.DisableMoneyPanelSwitch();
        // Shown only while invitedStatus is Init. Without user data the pattern fails and the
        // button stays hidden.
        m_InvitationCode.Object.Active = !isReview && !UIEntryConfig.DisableInvitationCodeSwitch()
            && OauthDataMgr.UserOauthInfor is { invitedStatus: InvitedStatus.Init };
        m_MyWallet.Object.Active = !isReview && !UIEntryConfig.DisableMyWalletSwitch();
        m_MyDividends.Object.Active = !isReview && !UIEntryConfig.DisableMyDividendsSwitch();
        m_MyPrizes.Object.Active = !isReview && !UIEntryConfig.DisableMyPrizesSwitch();
        m_Address.Object.Active = !isReview && !UIEntryConfig.DisableMyAddressSwitch();
        m_ShareBtn.Object.Active = !isReview;
        // From here on only the switches count; review mode does not hide these buttons.
        m_MyTransactions.Object.Active = !UIEntryConfig.DisableTransactionsSwitch();
        m_AccountHistory.Object.Active = !UIEntryConfig.DisableAccountHistorySwitch();
        m_VerfyEmail.Object.Active = !UIEntryConfig.DisableBindEmailSwitch();
        m_VerifyPaypal.Object.Active = !UIEntryConfig.DisableBindPaypalSwitch();
        m_BindPhone.Object.Active = !UIEntryConfig.DisableBindPhoneSwitch();
        // Must come last, since it counts the children that are still active after the lines
        // above. Six of them give 4 columns and three give 3, while none still gives 1, so the
        // grid never gets zero columns.
        m_Entries.Columns = Math.Clamp(m_Entries.Object.Children.Count(static entry => entry.Active), 1, S_EntriesInRow);
    }
}
