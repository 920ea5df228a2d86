/*
 * Shows the cash and its earnings, and exchanges cash for coins in a panel that slides in from
 * below. OnAfterVisible draws what is known, then asks for the wallet, the exchange rate and the
 * records; the answers arrive as messages. The panel works on currentExchangeAmount1, which the
 * step buttons and the typed text change and the field merely displays. Confirming asks the player
 * first and then sends the amount with its rate. A finished exchange reloads the records and
 * closes the panel.
 */
using System.Globalization;
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>The player's cash: how much there is, where it came from, and the ways to coins and out of the game.</summary>
public class UIMyWalletPage : UIBaseChangePage
{
    /// <summary>The step of the two buttons, and the least that they leave.</summary>
    private const double defaultAmount1 = 0.1;

    /// <summary>Where the exchange panel waits below the screen.</summary>
    private const float S_PanelAway = -614;

    private const float S_BannerGap = 10;

    /// <summary>Seconds that a press lasts: one that ends the typing may be meant for the button.</summary>
    private const float S_Press = 0.5f;

    private const string S_Unknown = "–";

    [Element] private Button m_onBack = null!;
    [Element] private Text m_MoneyNumber = null!;
    /// <summary>
    /// Bound to an element named for yesterday, but ShowMoney fills it with todayMoney.
    /// </summary>
    [Element("YesterdayNumber")] private Text m_TodayNumber = null!;
    [Element] private Text m_HistoricalNumber = null!;
    /// <summary>
    /// The element names of this button and the next don't match what they do: "onBuyCoins" leads
    /// to the withdrawal and "onWithdraw" opens the exchange. Go by the field names.
    /// </summary>
    [Element("onBuyCoins")] private Button m_WithdrawButton = null!;
    [Element("onWithdraw")] private Button m_ExchangeButton = null!;
    [Element] private LayoutRect m_exchangeContainer = null!;
    [Element] private Button m_onConfirmWithdraw = null!;
    [Element] private Button m_onSub = null!;
    [Element] private Button m_onAdd = null!;
    [Element] private Text m_withdrawTips = null!;
    [Element] private Button m_onCloseExchange = null!;
    [Element] private InputField m_InputFieldAmount = null!;
    [Element] private Button m_AdPanel = null!;
    [Element] private NetImage m_Image = null!;
    [Element] private SceneObject m_RecordItemPanel = null!;
    [Element] private Button m_ShareBtn = null!;

    private PageBanner mBanner = null!;
    private UIMyWalleRecordtWidget? _UIMyWalleRecordtWidget;
    /// <summary>
    /// True from the moment the panel starts to slide in until it starts to slide out, so it runs
    /// ahead of what is seen.
    /// </summary>
    private bool displayExchangeContainer;
    /// <summary>
    /// The amount in dollars that a confirmation sends. The text in the field is never read at that
    /// point.
    /// </summary>
    private double currentExchangeAmount1;
    /// <summary>
    /// When a typed amount was last refused. Starting at negative infinity makes the time since
    /// then infinite, so a first press is never held back.
    /// </summary>
    private float refusedAt = float.NegativeInfinity;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    protected override Button? mOpenPanelCross => displayExchangeContainer ? m_onCloseExchange : null;

    /// <summary>With the flag it opens on the exchange.</summary>
    public void IsShowExchangeDiamond(bool isShow)
    {
        if (isShow)
            OnExchangeClick();
    }

    /// <summary>
    /// The record list begins below the banner: a height of 120 puts its top at 130.
    /// </summary>
    protected override void GetUIComponentReference() =>
        mBanner = new(AdvertLocation.UIMyWalletPage, m_AdPanel, m_Image, height => m_RecordItemPanel.Rect.SetTop(height + S_BannerGap));

    protected override void RegisterButtonEvent()
    {
        m_onBack.Clicked += OnBackMenuClickBackPage;
        m_ShareBtn.Clicked += AccountModuleManager.ShareInvitation;
        m_WithdrawButton.ClickedAfterDraw(AdvertHomeLocation.WalletWithdraw, APPFunctionJumpManager.S_Instance.EntryWithdraw);
        m_ExchangeButton.Clicked += OnExchangeClick;
        m_onCloseExchange.Clicked += CloseExchange;
        m_onSub.Clicked += OnSubClick;
        m_onAdd.Clicked += () => StepAmount(currentExchangeAmount1 + defaultAmount1);
        m_InputFieldAmount.Ended += OnAmountTyped;
        m_onConfirmWithdraw.Clicked += OnConfirmExchangeClick;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        UIHeadInforPopup.HideUIHeadInforPopup();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<WalletResponse>(UIEventUsage.ResponseMyWallet, OnResponseMyWallet);
        Listen(UIEventUsage.Notify_AccountReflush, _ => ShowMoney());
        // Both kinds of exchange end in the same handler, as both change the cash and its history.
        Listen<ExchangeCashInfo>(UIEventUsage.ResponseExchangeDiamond, OnResponseExchange);
        Listen<ExchangeCashInfo>(UIEventUsage.ResponseExchangeCoin, OnResponseExchange);
        Listen<AdvertLocation, ResponseModelOfListOfAdvertResponseModel?, HttpErrorResponse?>(
            UIEventUsage.ResponseGetAdvertConfigure, mBanner.OnResponseGetAdvertConfigure);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        ShowMoney();
        m_MoneyNumber.Object.FillFrom(AccountModuleManager.ReuqestMyWallet, static () => true);
        ExchangeModuleManager.RequestExchangeCashToCoinRatiol();
        m_ShareBtn.Object.Active = !CommonDataMgr.IsVerify();
        // Made at the first showing and reused afterwards. It may be null, hence the check at each
        // use.
        _UIMyWalleRecordtWidget ??= UIPageManager.GetOrCreateWidgetInstance<UIMyWalleRecordtWidget>(
            NameDefine.UIMyWalleRecordtWidgetName, PathDefine.UIMyWalleRecordtWidgetPath, this, m_RecordItemPanel);
        _UIMyWalleRecordtWidget?.ShowPage();
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Closes the panel along with the page, so that the next showing doesn't begin in the
        // middle of an exchange.
        CloseExchange();
    }

    protected override void OnBeforeDestroyed()
    {
        base.OnBeforeDestroyed();
        mBanner.Forget();
    }

    protected override void OnBackMenuClickBackPage() => AfterDraw(AdvertHomeLocation.WalletBack, static () => UIPageManager.BackPage());

    /// <summary>The cash may have grown unseen, as by a draw that was canceled; the exchange and the top bar learn of it here.</summary>
    private void OnResponseMyWallet(int messageId, WalletResponse wallet)
    {
        // Has to come before ShowMoney, which reads the cash from OauthDataMgr and not from this
        // answer.
        OauthDataMgr.UpdateMoneyAmount(wallet.money);
        ShowMoney();
    }

    /// <summary>The cash itself is always known; what it has earned comes with the first answer.</summary>
    private void ShowMoney()
    {
        var wallet = AccountDataMgr.walletResponseInfo;
        m_MoneyNumber.Value = Cash(OauthDataMgr.UserMoney);
        m_TodayNumber.Value = wallet is null ? S_Unknown : Cash(wallet.todayMoney);
        m_HistoricalNumber.Value = wallet is null ? S_Unknown : Cash(wallet.totalMoney);
    }

    private void OnExchangeClick() => AfterDraw(AdvertHomeLocation.WalletExchange, () =>
    {
        // Read inside the delayed action, so that the balance and the state of the page are those
        // of the moment when the panel would open.
        if (OauthDataMgr.UserMoney == 0)
            Tell("@ExchangeDiamondTip");
        else if (mIsActivite)
            OpenExchange();
    });

    private void OpenExchange()
    {
        // A panel that is already open slides out and back in, so that the tap has a visible
        // effect. The flag is set afterwards because this test needs its old value.
        if (displayExchangeContainer)
            Slide(S_PanelAway, 0.3f).OnDone(() => Slide(0, 0.3f));
        else
            Slide(0, 0.3f);
        displayExchangeContainer = true;
        // Without a rate the hint stays empty; the panel opens all the same, and
        // OnConfirmExchangeClick asks for the rate again.
        m_withdrawTips.Value = ExchangeDataMgr.cashToCoinRatioModel is { } rate ? Say("@ExchangeDiamondRatio", Coins(rate.ratio)) : "";
        // Proposes the whole balance, brought to one decimal.
        currentExchangeAmount1 = Cut(OauthDataMgr.UserMoney, 1);
        m_InputFieldAmount.Value = Plain(currentExchangeAmount1);
        m_InputFieldAmount.Focus();
    }

    private void CloseExchange()
    {
        // Cleared before the field is left: if that ends the typing, OnAmountTyped finds the panel
        // closed and keeps quiet about a bad amount.
        displayExchangeContainer = false;
        m_InputFieldAmount.Leave();
        Slide(S_PanelAway, 0.2f);
    }

    private Tween Slide(float y, float seconds)
    {
        // Stops the slide still under way, so that two of them don't pull the panel in different
        // directions.
        Tween.KillAll(m_exchangeContainer.Object);
        return m_exchangeContainer.MoveYTo(y, seconds).By(Ease.OutQuart);
    }

    private void OnSubClick()
    {
        // At the least amount the player is told so, and the step below then leaves it at 0.1.
        // From 0.15 the step would give 0.05, which is raised to 0.1 without a message.
        if (currentExchangeAmount1 <= defaultAmount1)
            TellLeastAmount();
        StepAmount(Math.Max(currentExchangeAmount1 - defaultAmount1, defaultAmount1));
    }

    private static void TellLeastAmount() => Tell(Say("@Server_ExchangeLeast", QelCommon.HandleCurrencyDisplay(defaultAmount1, 2)));

    private void StepAmount(double dollars)
    {
        // Cutting also removes the noise of binary fractions, which would otherwise grow with each
        // step: 1.1 + 0.1 gives 1.2000000000000002.
        currentExchangeAmount1 = Cut(dollars, 2);
        m_InputFieldAmount.Value = QelCommon.HandleCurrencyDisplay(currentExchangeAmount1, 1);
    }

    /// <summary>What is no amount leaves the last one in the field. Whoever closes the panel need not hear of it.</summary>
    private void OnAmountTyped(string text)
    {
        // Strips the "$ " that this method itself puts before the amount, so that a text left
        // untouched can be read again.
        var number = text.Replace("$", "").Replace(" ", "");
        // The invariant culture makes the point the decimal sign on every device: "1.5" is read,
        // "1,5" is refused.
        var isNumber = double.TryParse(number, NumberStyles.Float, CultureInfo.InvariantCulture, out var dollars);
        // Parsing alone isn't enough, as "NaN", "Infinity", "0" and "-2" all pass it as numbers.
        if (isNumber && double.IsFinite(dollars) && dollars > 0)
            currentExchangeAmount1 = Cut(dollars, 2);
        else if (displayExchangeContainer)
        {
            // A press on the confirm button can end the typing first and arrive right after this;
            // the time lets OnConfirmExchangeClick ignore it for half a second.
            refusedAt = Clock.RealTime;
            TellLeastAmount();
        }
        m_InputFieldAmount.Value = "$ " + Plain(currentExchangeAmount1);
    }

    private void OnConfirmExchangeClick()
    {
        // Who typed no amount isn't asked about the last one.
        if (!displayExchangeContainer || Clock.RealTime - refusedAt < S_Press)
            return;
        // Without a rate there is no number of coins to show, so nothing is offered. The rate is
        // asked for again, and the player has to press once more when it is there.
        if (ExchangeDataMgr.cashToCoinRatioModel is not { ratio: var ratio })
        {
            Tell("@SystemBusy");
            ExchangeModuleManager.RequestExchangeCashToCoinRatiol();
            return;
        }
        // Amount and rate are held in locals, so that what is sent matches what the question
        // showed, even if the field or the rate changes meanwhile. With 2 dollars at a rate of
        // 1000 the question names 2000 coins.
        var dollars = currentExchangeAmount1;
        UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(true, "",
            Say("@FissionBuyCoinsTips", QelCommon.HandleCurrencyDisplay(dollars, 2), Coins(dollars * ratio)), "@confirm", "@cancel",
            () => AfterDraw(AdvertHomeLocation.WalletTipConfirm,
                () => ExchangeModuleManager.RequestExchangeCashToCoin(Plain(dollars), Plain(ratio))), null, true);
    }

    private void OnResponseExchange(int messageId, ExchangeCashInfo result)
    {
        // The exchange has changed the cash, so the list starts again from the newest record.
        _UIMyWalleRecordtWidget?.Reload();
        CloseExchange();
    }

    /// <summary>
    /// Formats the amount and reads it back, so that the stored number equals the displayed one.
    /// This relies on HandleCurrencyDisplay giving bare digits with a point; a currency sign in its
    /// text would make double.Parse throw.
    /// </summary>
    private static double Cut(double dollars, int decimals) =>
        double.Parse(QelCommon.HandleCurrencyDisplay(dollars, decimals), CultureInfo.InvariantCulture);
}
