/*
 * Shows the balance and the amounts on offer, and keeps what the player has chosen until the
 * confirm button uses it. Becoming visible resets the choice, draws the known options at once and
 * asks for new ones; ShowOptions then redraws everything and restores the choice. Taps, answers
 * and returning to the page all go through OnGeneralItemClick, OnPremierItemClick, ChooseAmount
 * and ShowMode, so fields and marks stay in step. The options themselves are held by
 * AccountDataMgr and shared with the other pages. On leaving, the choice is saved by places and
 * put back when the player returns.
 */
namespace Qel.Brenlo;

/// <summary>
/// Pays cash out: as a voucher with a bonus, to an account, or once a month in a large amount. This part shows what is offered.
/// </summary>
public partial class UIWithdrawPage : UIBaseChangePage
{
    /// <summary>In place of a bonus: there are no vouchers.</summary>
    private const int S_NoVouchers = -1;

    /// <summary>
    /// The choice is stored and read back under the same key.
    /// </summary>
    private const string S_ChoiceKey = "Choice";

    /// <summary>
    /// Both lists keep their items between answers and may be longer than the amounts now offered.
    /// An item's place is what the saved choice refers to, so the order must not change.
    /// </summary>
    private readonly List<UIWithdrawItem> mUIWithdrawItem = [];
    private readonly List<UIWithdrawPremierItem> mUIWithdrawPremierItem = [];

    [Element] private Button m_ConfirmBtn = null!;
    [Element] private Button m_ShareBtn = null!;
    [Element] private SceneObject m_BannerTips = null!;
    [Element("Text")] private Text m_BannerText = null!;
    [Element] private Button m_TipClose = null!;
    [Element] private Text m_WalletMoney = null!;
    [Element] private Button m_FAQBtn = null!;
    [Element] private SceneObject m_Modes = null!;
    [Element] private Button m_PremierBtn = null!;
    [Element] private Button m_GeneralBtn = null!;
    [Element] private SceneObject m_PremierPanelGo = null!;
    [Element] private SceneObject m_GeneralPanelGo = null!;
    [Element("Panel")] private SceneObject m_GeneralAmounts = null!;
    [Element("GeneralPanel")] private SceneObject m_PremierAmounts = null!;
    [Element] private Button m_AccountPanel = null!;
    [Element] private Text m_AccountNumber = null!;
    [Element] private Button m_MembershiBtn = null!;
    [Element] private CanvasGroup m_MembershiPanel = null!;
    [Element] private Text m_MembershiNumber = null!;
    [Element] private Text m_MembershiTips = null!;
    [Element] private Text m_Tips = null!;
    [Element] private Text m_RuleText = null!;
    [Element] private Button m_AdPanel = null!;
    [Element] private NetImage m_AdImage = null!;
    [Element] private Button m_StoreLink = null!;
    [Element] private Text m_StoreText = null!;

    private PageBanner mBanner = null!;
    /// <summary>
    /// None marks a page on which no options have been shown since it opened. ShowOptions then
    /// picks a mode, and Choose has nothing to restore.
    /// </summary>
    private UserWithdrawType m_CurWithdrawType;
    /// <summary>
    /// Stays set while the member day is chosen, so the choice among the ordinary amounts is not
    /// forgotten.
    /// </summary>
    private UIWithdrawItem? m_lastItem;
    private UIWithdrawPremierItem? m_lastPremierItem;
    /// <summary>
    /// Used only for payments to the account; a voucher's amount is taken from m_lastPremierItem
    /// instead.
    /// </summary>
    private double m_currentWithdrawNumber;
    private bool m_IsSelectMembershi;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    /// <summary>
    /// Read from the manager at each use, so handlers attached once still see the latest options.
    /// </summary>
    private static WithdrawListResponse Options => AccountDataMgr.withdrawListInfo;

    /// <summary>
    /// The list of amounts is null until the first answer; an empty list counts as known.
    /// </summary>
    private static bool AreOptionsKnown => Options.withdrawMoney is not null;

    private static bool IsAccountBound => !string.IsNullOrEmpty(Options.withdrawAccount?.account);

    /// <summary>
    /// Follows the chosen amount: 50 at a rate of 0.02 costs 1.
    /// </summary>
    private double m_feeMoney => m_currentWithdrawNumber * Options.withdrawRate;

    /// <summary>Whether a tapped notification may open the past withdrawals. A guest has none and comes home instead.</summary>
    public static bool WithdrawType(ClickType click, string clickValue)
    {
        // False also covers a visitor, for whom the way home has then already been taken, so the
        // caller has nothing left to open.
        if (click != ClickType.WithdrawRecord)
            return false;
        if (!OauthDataMgr.CheckIsVisitor())
            return true;
        APPFunctionJumpManager.JumpToHomePage();
        return false;
    }

    protected override void GetUIComponentReference()
    {
        // Must exist before RegistEventMessage runs, because that takes a method of this banner as
        // its listener.
        mBanner = new(AdvertLocation.UIWithdrawPage, m_AdPanel, m_AdImage);
        SetUpHistory();
    }

    protected override void RegisterButtonEvent()
    {
        m_ConfirmBtn.ClickedAfterDraw(AdvertHomeLocation.WithdrawConfirm, OnConfirmClick);
        m_ShareBtn.Clicked += AccountModuleManager.ShareInvitation;
        m_PremierBtn.Clicked += () => ShowMode(UserWithdrawType.Premier);
        m_GeneralBtn.Clicked += () => ShowMode(UserWithdrawType.General);
        // The amount is read at the press, since the options may have changed after the buttons
        // were set up.
        m_MembershiBtn.ClickedAfterDraw(AdvertHomeLocation.WithdrawMemberDay, () => ChooseAmount(Options.VipDayAmount, isMemberDay: true));
        m_FAQBtn.ClickedAfterDraw(AdvertHomeLocation.WithdrawRule,
            static () => APPFunctionJumpManager.S_Instance.JumpWebView($"{Options.FAQUrl}?source=app", "#362753", "", "", 0, 0, 1));
        m_StoreLink.Clicked += static () =>
            APPFunctionJumpManager.JumpTo(Options.voucherClickType, Options.voucherClickValue);
        // Only for a player without an account; once one is linked, a press does nothing.
        m_AccountPanel.Clicked += static () =>
        {
            if (!IsAccountBound)
                UIInputBindPaypalPopWindow.Show();
        };
        m_TipClose.Clicked += () =>
        {
            // Stored beyond this visit: OnAfterVisible shows the tips only while this text is
            // empty.
            PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.IsCloseWithdrawTips, "Close");
            m_BannerTips.Active = false;
        };
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        WalletParts.ShowTopBar();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<WithdrawListResponse>(UIEventUsage.ResponseGetWithdraw, OnResponseGetWithdraw);
        Listen<List<WithdrawAccountModel>>(UIEventUsage.ResponseBindPalPay, OnResponseBindPalPay);
        Listen<ResponseModelOfIEnumerableOfWithdrawModel?, HttpErrorResponse?>(
            UIEventUsage.ResponseGetWithdrawHistory, OnResponseGetWithdrawHistory);
        Listen<AdvertLocation, ResponseModelOfListOfAdvertResponseModel?, HttpErrorResponse?>(
            UIEventUsage.ResponseGetAdvertConfigure, mBanner.OnResponseGetAdvertConfigure);
        Listen<WithdrawModel>(UIEventUsage.ResponseWithdraw, OnResponseWithdraw);
        Listen(UIEventUsage.Notify_AccountReflush, _ => m_WalletMoney.Value = Cash(OauthDataMgr.UserMoney));
        Listen<AccountMemberInfo>(UIEventUsage.ResponseCancelWithdraw, OnResponseCancelWithdraw);
        Listen<ResponseModelOfWithdrawVoucherResponse>(UIEventUsage.ResponseWithdrawVoucher, OnResponseWithdrawVoucher);
        Listen<WithdrawVoucherDetailResponse>(UIEventUsage.ResponseWithdrawVoucherDetail,
            static (_, voucher) => UIViewCashCouponPopupPage.ShowViewCashCouponPop(voucher));
        Listen<List<RechargeInfo>>(UIEventUsage.ResponseGetPromotion, static (_, offers) => UIRechargeOfferPopup.ShowOffers(offers));
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // Every visit begins on the withdraw tab, also when the page was left with the history
        // open.
        TrySwitchWithdrawType(WithdrawMenuType.Withdraw);
        m_WalletMoney.Value = Cash(OauthDataMgr.UserMoney);
        // All choices are dropped before the options are drawn, because ShowOptions keeps whatever
        // it finds chosen.
        m_CurWithdrawType = UserWithdrawType.None;
        m_lastItem = null;
        m_lastPremierItem = null;
        m_IsSelectMembershi = false;
        // Options from an earlier visit fill the page without waiting. The request below still
        // follows, as amounts and limits may have changed since.
        if (AreOptionsKnown)
        {
            ShowOptions(Options);
            ShowBonus();
        }
        RequestOptions();
        m_BannerTips.Active = PlayerPrefsManager.GetString(PlayerPrefsKeyDefine.IsCloseWithdrawTips, "").Length == 0;
    }

    protected override void OnBeforeInVisible()
    {
        mHistory.Clear();
        // Nothing chosen gives the place -1, for which Choose later finds no item. The choice has
        // to be read here, because the next OnAfterVisible clears it.
        AddBackPageParameters(S_ChoiceKey, new Choice(m_CurWithdrawType, mUIWithdrawPremierItem.IndexOf(m_lastPremierItem!),
            mUIWithdrawItem.IndexOf(m_lastItem!), m_IsSelectMembershi));
        RegisterBackPageProcess();
        base.OnBeforeInVisible();
    }

    /// <summary>Who had to link his phone first finds what he had chosen.</summary>
    protected override void OnBackPageProcessCallback(UIBaseChangePage uIBaseChange, Dictionary<string, object?> parameters)
    {
        // The choice goes to the page handed in, which need not be this object, and only after the
        // base method has run.
        var choice = (Choice)parameters[S_ChoiceKey]!;
        base.OnBackPageProcessCallback(uIBaseChange, parameters);
        (uIBaseChange as UIWithdrawPage)?.Choose(choice);
    }

    protected override void OnBeforeDestroyed()
    {
        base.OnBeforeDestroyed();
        mBanner.Forget();
    }

    protected override void OnBackMenuClickBackPage() => UIHeadInforPopup.BackOperate();

    private void RequestOptions() =>
        m_WithdrawPanel.FillFrom(AccountModuleManager.RequestGetNewWithdrawAccount, static () => AreOptionsKnown);

    /// <summary>
    /// The page draws from this message, but IsAccountBound and the fee read Options. The manager
    /// must therefore hold the same answer before the event is raised.
    /// </summary>
    private void OnResponseGetWithdraw(int messageId, WithdrawListResponse options)
    {
        m_WalletMoney.Value = Cash(options.money);
        OauthDataMgr.UpdateMoneyAmount(options.money);
        ShowOptions(options);
        // PresentBonus falls back on the first amount, so the list must have at least one; without
        // a positive ratio there is no bonus to present.
        if (options is { voucherMoney: { Count: > 0 } amounts, voucherRatio: > 0 })
            PresentBonus(options, amounts);
    }

    /// <summary>An answer that comes while the player chooses leaves him what he has chosen.</summary>
    private void ShowOptions(WithdrawListResponse options)
    {
        // Half faded means that it cannot be used today. The button still works, and the confirm
        // button then tells the player why.
        m_MembershiPanel.Alpha = options is { IsVipDay: 1, vipWithdrawCount: > 0 } ? 1 : 0.5f;
        m_MembershiNumber.Value = "$" + Plain(options.VipDayAmount);
        m_MembershiTips.Value = Say("@MemberDayLimit", Coins(options.VipShowLimit));
        m_BannerText.Value = Say("@MemberDayTips", options.VipDay, options.VipDayAmount);
        m_FAQBtn.Object.Active = !string.IsNullOrEmpty(options.FAQUrl);
        // An answer without rules leaves the text that is already there.
        if (!string.IsNullOrEmpty(options.rules))
            m_RuleText.Value = options.rules;
        m_AccountNumber.Value = IsAccountBound ? options.withdrawAccount!.account! : Say("@Withdraw_Paypal_Not_Tips");
        m_StoreText.Value = Say("@WithdrawStore", options.voucherPartner);
        // Remembered here because the next two calls both clear it: ChooseAmount directly, and
        // ShowAmounts through OnGeneralItemClick.
        var isMemberDay = m_IsSelectMembershi;
        // The whole balance is the amount when no ordinary amounts are offered; otherwise
        // ShowAmounts replaces it at once.
        ChooseAmount(options.money, isMemberDay: false);
        ShowAmounts(options);
        if (isMemberDay)
            ChooseAmount(options.VipDayAmount, isMemberDay: true);
        // Without vouchers there is just one way to withdraw, so the buttons for choosing are
        // hidden and the general mode is forced. Otherwise vouchers are the first choice, and a
        // mode the player has already picked is kept.
        m_Modes.Active = options.voucherRatio != S_NoVouchers;
        if (!m_Modes.Active)
            ShowMode(UserWithdrawType.General);
        else if (m_CurWithdrawType == UserWithdrawType.None)
            ShowMode(UserWithdrawType.Premier);
    }

    /// <summary>The first amount of each list is chosen in the beginning.</summary>
    private void ShowAmounts(WithdrawListResponse options)
    {
        // A missing list counts as an empty one: no items are filled and none is chosen.
        var general = options.withdrawMoney ?? [];
        var premier = options.voucherMoney ?? [];
        UIDynamicListHelper.GetMatchUIItems(m_GeneralAmounts, general.Count, PathDefine.UIWithdrawItemPath,
            item => mUIWithdrawItem.Add(item.GetOrAdd<UIWithdrawItem>()));
        // Zip stops at the shorter list, so spare items are not filled. With amounts 10, 20 and a
        // first amount of 1, the buttons show 1 and 20.
        foreach (var (index, (item, amount)) in mUIWithdrawItem.Zip(general).Index())
            item.ShowItemView(amount, options.firstWithdrawMoney, index, OnGeneralItemClick);
        UIDynamicListHelper.GetMatchUIItems(m_PremierAmounts, premier.Count, PathDefine.UIWithdrawPremierItemPath,
            item => mUIWithdrawPremierItem.Add(item.GetOrAdd<UIWithdrawPremierItem>()));
        foreach (var (item, amount) in mUIWithdrawPremierItem.Zip(premier))
            item.ShowItemView(amount, options.voucherRatio, OnPremierItemClick);
        // Only the items in use may be chosen, not spare ones from a longer list. The click
        // handler is called even if the item stays the same, since its amount may have changed and
        // the chosen sum must follow.
        if (general.Count > 0)
            OnGeneralItemClick(ChosenOf(mUIWithdrawItem[..general.Count], m_lastItem));
        if (premier.Count > 0)
            OnPremierItemClick(ChosenOf(mUIWithdrawPremierItem[..premier.Count], m_lastPremierItem));
    }

    /// <summary>
    /// The list must not be empty, which both callers check. A last choice that is no longer
    /// offered gives way to the first item.
    /// </summary>
    private static T ChosenOf<T>(List<T> offered, T? last) where T : class =>
        last is not null && offered.Contains(last) ? last : offered[0];

    /// <summary>
    /// With voucherInit 0 the bonus appears at once, and with 1 the player has to ask for it in a
    /// window first. Any other value leaves the vouchers as ShowOptions drew them.
    /// </summary>
    private void PresentBonus(WithdrawListResponse options, List<double> amounts)
    {
        if (options.voucherInit == 0)
            ShowBonus();
        else if (options.voucherInit == 1)
            UITipsPopupPage.ShowTipsPop("", "", "@WithdrawDouble", "@WithdrawDoubleConfirm", "", false, () =>
            {
                // Takes the last amount in list order that the balance covers: of 10, 20, 50 with
                // 30 dollars it is 20, and with 5 dollars the first, 10. At a ratio of 150 those
                // 20 are presented as 30.
                var affordable = amounts.LastOrDefault(amount => amount <= options.money, amounts[0]);
                UIWithdrawDoublePopupPage.ShowWithdrawDoublePop(options.voucherRatio, affordable * options.voucherRatio / 100);
                ShowBonus();
            });
    }

    /// <summary>The vouchers show what they are worth in place of their price.</summary>
    private void ShowBonus() => mUIWithdrawPremierItem.ForEach(static item => item.ShowDouble());

    /// <summary>
    /// Changes only which panel is seen; the item chosen in each mode stays, so switching back and
    /// forth loses nothing.
    /// </summary>
    private void ShowMode(UserWithdrawType mode)
    {
        m_CurWithdrawType = mode;
        var isPremier = mode == UserWithdrawType.Premier;
        m_PremierPanelGo.Active = isPremier;
        m_GeneralPanelGo.Active = !isPremier;
        // The two sprites mean selected and not selected, and the general button uses the same
        // pair the other way round.
        m_PremierBtn.ShowSprite(isPremier ? SpritePathDefine.WithdrawPremierSelPath : SpritePathDefine.WithdrawPremierNorPath);
        m_GeneralBtn.ShowSprite(isPremier ? SpritePathDefine.WithdrawPremierNorPath : SpritePathDefine.WithdrawPremierSelPath);
    }

    private void OnGeneralItemClick(UIWithdrawItem item)
    {
        // Set before ChooseAmount, which compares each item with it to decide which one is marked.
        m_lastItem = item;
        ChooseAmount(item.m_Number, isMemberDay: false);
    }

    /// <summary>
    /// Leaves the amount for the account untouched, as both modes keep their own choice.
    /// </summary>
    private void OnPremierItemClick(UIWithdrawPremierItem chosen)
    {
        m_lastPremierItem = chosen;
        mUIWithdrawPremierItem.ForEach(item => item.ShowSelected(item == chosen));
    }

    private void ChooseAmount(double dollars, bool isMemberDay)
    {
        // The amount must be set before the fee text is built, because m_feeMoney is calculated
        // from it. For 50 at a rate of 0.02 the text gets a fee of 1 and 2%.
        m_currentWithdrawNumber = dollars;
        m_IsSelectMembershi = isMemberDay;
        m_MembershiBtn.ShowChosen(isMemberDay);
        // The member day takes the mark away from every ordinary amount, while m_lastItem itself
        // stays.
        mUIWithdrawItem.ForEach(item => item.ShowChosen(item == m_lastItem && !isMemberDay));
        m_Tips.Value = Say("@Withdraw_Fee", QelCommon.HandleCurrencyDisplay(m_feeMoney, 2), Plain(Options.withdrawRate * 100) + "%");
    }

    private void Choose(Choice choice)
    {
        // The page was left before any options had been shown, so the new visit keeps its own
        // beginning.
        if (choice.Mode == UserWithdrawType.None)
            return;
        // A place of -1, or one beyond the items that exist now, gives null, and what ShowOptions
        // chose remains.
        if (mUIWithdrawPremierItem.ElementAtOrDefault(choice.Voucher) is { } voucher)
            OnPremierItemClick(voucher);
        if (mUIWithdrawItem.ElementAtOrDefault(choice.Payment) is { } payment)
            OnGeneralItemClick(payment);
        // Has to follow the ordinary amount, since OnGeneralItemClick ends the member day.
        if (choice.IsMemberDay)
            ChooseAmount(Options.VipDayAmount, isMemberDay: true);
        ShowMode(choice.Mode);
    }

    private void OnResponseBindPalPay(int messageId, List<WithdrawAccountModel> accounts)
    {
        // Only the first account of the answer is used, so the list must hold at least one.
        m_AccountNumber.Value = accounts[0].account ?? "";
        (Options.withdrawAccount ??= new()).id = accounts[0].id;
        AccountDataMgr.UpdatePayPalAccount(accounts[0].account);
        // It may have had its first payout from another player.
        if (Options.firstWithdrawMoney == accounts[0].firstWithdrawMoney)
            return;
        // The first button's amount depends on this value, so all the options are drawn again. The
        // bonus is then shown at once, without the question that PresentBonus may ask.
        Options.firstWithdrawMoney = accounts[0].firstWithdrawMoney;
        ShowOptions(Options);
        ShowBonus();
    }

    /// <summary>What stands chosen; the amounts by their places.</summary>
    private sealed record Choice(UserWithdrawType Mode, int Voucher, int Payment, bool IsMemberDay);
}
