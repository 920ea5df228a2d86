/*
 * Draws one prize and starts the steps its winner can still take. ShowItemView and HeightOf both
 * go through ShowTexts, which stores the prize, the address chosen for it and whether a video
 * comes first, then lets PanelsOf pick the panels from status and requireInfo. The buttons later
 * act on those stored values, so a click follows what the row showed. Begin passes a step on to
 * PrizeOrders, which reads the prize and address from AccountModuleManager.
 */
namespace Qel.Brenlo;

/// <summary>A prize. Its state and what it needs decide which lines and buttons it has.</summary>
public class UIAllMyPrizesItem : EnhancedScrollerCellView
{
    private const float S_PictureWidth = 124;

    [Element("TimePanel/NoNumber")] private Text m_txtNoNumber = null!;
    [Element("TimePanel/StateText")] private Text m_txtStateText = null!;
    [Element("Icon")] private NetImage m_netImgIcon = null!;
    [Element("Name")] private Text m_txtName = null!;
    [Element("Model")] private Text m_txtModel = null!;
    [Element("Number")] private Text m_txtNumber = null!;
    [Element("ReceiverName")] private Text m_txtReceiverName = null!;
    [Element("ReceiverPhone")] private Text m_txtReceiverPhone = null!;
    [Element("AddressText")] private Text m_txtAddressText = null!;
    [Element("ReceiverAddress")] private Text m_txtReceiverAddress = null!;
    [Element("LogisticsText")] private Text m_txtLogisticsText = null!;
    [Element("LogisticsNumber")] private Text m_txtLogisticsNumber = null!;
    [Element("CopyBtn")] private Button m_btnCopyBtn = null!;
    [Element("PasswordNumber")] private Text m_txtPasswordNumber = null!;
    [Element("PasswordCopyBtn")] private Button m_btnPasswordCopyBtn = null!;
    [Element("TipsText")] private Text m_txtTipsText = null!;
    [Element("ShareBtn")] private Button m_btnShareBtn = null!;
    [Element("JoinAgainBtn")] private Button m_btnJoinAgainBtn = null!;
    [Element("ConfirmBtn")] private Button m_btnConfirmBtn = null!;
    [Element("EnterAddressBtn")] private Button m_btnEnterAddressBtn = null!;
    [Element("ConfirmAddressBtn")] private Button m_btnConfirmAddressBtn = null!;
    [Element("ChangeAddressBtn")] private Button m_btnChangeAddressBtn = null!;

    private MyPrizeResponse mCurData = new();
    /// <summary>
    /// The address picked for this prize but not yet sent with it; null when the prize doesn't wait
    /// or another prize is the current one.
    /// </summary>
    private AddressInfo? mChosenAddress;
    private bool mIsVideoFirst;

    /// <summary>The parts of the row that come and go, by their names in the template.</summary>
    [Flags]
    private enum Panels
    {
        /// <summary>
        /// Each member is looked up in the template by its name, so renaming one means renaming the
        /// object too. Each needs a bit of its own, because ShowTexts tests them one at a time.
        /// </summary>
        ReceiverNamePanel = 1 << 0,
        ReceiverPhonePanel = 1 << 1,
        ReceiverAddressPanel = 1 << 2,
        ReceiverLogisticsPanel = 1 << 3,
        ReceiverPasswordPanel = 1 << 4,
        TipsPanel = 1 << 5,
        SharePanel = 1 << 6,
        ConfirmPanel = 1 << 7,
        EntryAddress = 1 << 8,
        ConfirmAddressPanel = 1 << 9,
    }

    public void ShowItemView(MyPrizeResponse prize)
    {
        ShowTexts(prize);
        m_netImgIcon.ShowPicture(prize.goodsIcon, S_PictureWidth);
    }

    /// <summary>Fills the row to see how high it gets. A prize that can't be paid, or that the app does not know, takes no room.</summary>
    public float HeightOf(MyPrizeResponse prize)
    {
        ShowTexts(prize);
        return IsListed(prize) ? Rect.Size.Y : 0;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // These handlers read the labels and mCurData at the click, not now, so a row that is
        // filled again acts on the prize it currently shows.
        m_btnCopyBtn.ClickedAfterDraw(AdvertHomeLocation.MyPrizesLogisticsCopy, () => WalletParts.Copy(m_txtLogisticsNumber.Value));
        m_btnPasswordCopyBtn.ClickedAfterDraw(AdvertHomeLocation.MyPrizesCardCopy, () => WalletParts.Copy(mCurData.thirdKey));
        m_btnShareBtn.Clicked += () => UIOnePushchaseWinnerShareView.ShareWinProductView(
            UISharePoster.ShareAsTask, mCurData.shortName ?? "", mCurData.goodsIcon ?? "");
        m_btnJoinAgainBtn.ClickedAfterDraw(AdvertHomeLocation.MyPrizesJoinAgain,
            static () => APPFunctionJumpManager.JumpTo(ClickType.TreasureList));
        m_btnEnterAddressBtn.Clicked += () => Begin(WatchType.InKind_ChooseAddress);
        m_btnChangeAddressBtn.Clicked += () => Begin(WatchType.ChangeAddress);
        m_btnConfirmAddressBtn.Clicked += () => Begin(WatchType.ConfirmOrder);
        m_btnConfirmBtn.Clicked += OnConfirmClick;
    }

    /// <summary>
    /// Both ranges include their ends and follow the numeric order of the enum members, so moving
    /// or inserting a member changes which prizes are listed.
    /// </summary>
    private static bool IsListed(MyPrizeResponse prize) =>
        prize.status is >= PrizeStatus.WaitInfo and <= PrizeStatus.WaitConfirm
        && prize.requireInfo is >= RequireInfoType.None and <= RequireInfoType.Paypal;

    /// <summary>
    /// Serves drawing and measuring alike, so that a measured row has the same texts and panels as
    /// the drawn one. The picture is left to ShowItemView, as HeightOf has no use for it.
    /// </summary>
    private void ShowTexts(MyPrizeResponse prize)
    {
        mCurData = prize;
        var isWaiting = prize.status is PrizeStatus.WaitInfo or PrizeStatus.WaitConfirm;
        // The chosen address is shared by the whole app, so it counts only for the prize it was
        // chosen for: with prize 7 current, the row of prize 8 gets null and shows its own
        // receiver.
        mChosenAddress = isWaiting && AccountModuleManager.m_CurPrizes?.id == prize.id ? AccountModuleManager._currentAddressInfo : null;
        var isParcel = prize.requireInfo == RequireInfoType.Address;
        // Must run before the loop over Panels at the end, which has the last word on each named
        // panel.
        foreach (var part in Object.Children)
            part.Active = IsListed(prize);
        m_txtNoNumber.Value = Say("@MyPrizesNo", prize.issue);
        // A delivered prize gets a text of the app's own, by whether it is a parcel; in other
        // states the reply's text is shown, or nothing if it is null.
        m_txtStateText.Value = prize.status != PrizeStatus.Delivered
            ? prize.statusText ?? ""
            : Say(isParcel ? "@MyPrizeStateShipped" : "@MyPrizeStateDone");
        m_txtName.Value = QelCommon.TruncationText(m_txtName, prize.title ?? "", 2, out _);
        m_txtModel.Value = prize.specifications ?? "";
        m_txtNumber.Value = NumberOf(prize);
        ShowReceiver(prize, isParcel);
        m_txtAddressText.Object.Active = prize.requireInfo != RequireInfoType.Paypal;
        var number = prize.requireInfo == RequireInfoType.Account ? "@Withdraw_AccountTitle" : "@MyPrizeCardNumber";
        m_txtAddressText.Value = Say(isParcel ? "@MyPrizeAddress" : number);
        // One panel serves two uses: a parcel shows its expressNo here, an account or a card its
        // thirdAccount, so title and number must switch on the same condition.
        m_txtLogisticsText.Value = Say(isParcel ? "@MyPrizeLogistics" : number);
        m_txtLogisticsNumber.Value = (isParcel ? prize.expressNo : prize.thirdAccount) ?? "";
        m_txtPasswordNumber.Value = prize.thirdKey ?? "";

        // Kept from the moment of drawing, so that Begin knows whether the player saw the video
        // icon on the button.
        mIsVideoFirst = PrizeOrders.IsVideoFirst;
        // Each of these four buttons must have a VideoIcon below it in the template, or this
        // throws.
        foreach (var button in new[] { m_btnConfirmBtn, m_btnEnterAddressBtn, m_btnConfirmAddressBtn, m_btnChangeAddressBtn })
            button.Object.FindBelow("VideoIcon")!.Active = mIsVideoFirst;
        // Needs mChosenAddress, which is set above for this prize.
        var (panels, notice) = PanelsOf(prize);
        m_txtTipsText.Value = notice;
        foreach (var panel in Enum.GetValues<Panels>())
            Object.FindBelow($"{panel}")!.Active = panels.HasFlag(panel);
    }

    private void ShowReceiver(MyPrizeResponse prize, bool isParcel)
    {
        // A chosen address replaces the prize's receiver as a whole: if its name is null the line
        // stays empty and does not fall back to prize.name.
        m_txtReceiverName.Value = (mChosenAddress is null ? prize.name : mChosenAddress.name) ?? "";
        m_txtReceiverPhone.Value = (mChosenAddress is null ? prize.mobile : mChosenAddress.mobile) ?? "";
        // Without a chosen address a parcel shows the address stored with the prize, and other
        // kinds show a fixed text.
        if (mChosenAddress is { } to)
            m_txtReceiverAddress.Value = $"{to.country} {to.city} {to.area}";
        else
            m_txtReceiverAddress.Value = isParcel ? prize.address ?? "" : Say("@MyPrizeTips2");
    }

    /// <summary>So many goods, or an amount of money or coins.</summary>
    private static string NumberOf(MyPrizeResponse prize)
    {
        // An itemId below 1 stands for goods, which are counted with an x in front; of the rest,
        // only Dollar is written as cash.
        if ((int)prize.itemId < 1)
            return "x" + Plain(prize.itemNum);
        return prize.itemId == BusiType.Dollar ? Cash(prize.itemNum) : Plain(prize.itemNum);
    }

    private (Panels Panels, string Notice) PanelsOf(MyPrizeResponse prize)
    {
        const Panels receiver = Panels.ReceiverNamePanel | Panels.ReceiverPhonePanel | Panels.ReceiverAddressPanel;
        // Without a key this is 0, which adds nothing when combined below, so the password panel
        // stays off.
        var secret = string.IsNullOrEmpty(prize.thirdKey) ? 0 : Panels.ReceiverPasswordPanel;
        // The arms are tried from the top, so the waiting cases for None and Address must stay
        // above the one that takes any other need. A waiting Address prize first shows
        // EntryAddress; once an address is chosen it shows the receiver and ConfirmAddressPanel
        // instead. A waiting Paypal prize gets ConfirmPanel, while a delivered one falls to the
        // last arm and can only be shared.
        return (prize.status, prize.requireInfo) switch
        {
            (PrizeStatus.WaitInfo or PrizeStatus.WaitConfirm, RequireInfoType.None) => (0, ""),
            (PrizeStatus.WaitInfo or PrizeStatus.WaitConfirm, RequireInfoType.Address) => mChosenAddress is null
                ? (Panels.TipsPanel | Panels.EntryAddress, "*" + Say("@MyPrizeTips1"))
                : (receiver | Panels.TipsPanel | Panels.ConfirmAddressPanel, Say("@MyPrizeTips3")),
            (PrizeStatus.WaitInfo or PrizeStatus.WaitConfirm, _) => (Panels.TipsPanel | Panels.ConfirmPanel, "*" + Say("@MyPrizeTips5")),
            (PrizeStatus.WaitDeliver, RequireInfoType.Address) => (receiver | Panels.TipsPanel | Panels.SharePanel, Say("@MyPrizeTips4")),
            (PrizeStatus.WaitDeliver, not RequireInfoType.None) => (Panels.ReceiverAddressPanel | Panels.SharePanel, ""),
            (PrizeStatus.Delivered, RequireInfoType.Address) =>
                (receiver | Panels.ReceiverLogisticsPanel | Panels.TipsPanel | Panels.SharePanel, Say("@MyPrizeTips4")),
            (PrizeStatus.Delivered, RequireInfoType.Account or RequireInfoType.Redeem) =>
                (Panels.ReceiverLogisticsPanel | secret | Panels.SharePanel, ""),
            _ => (Panels.SharePanel, ""),
        };
    }

    /// <summary>A step goes by the address that this row shows, also after a failed try or a choice for another prize.</summary>
    private void Begin(WatchType step)
    {
        // Must come before PrizeOrders.Begin, which may take the step at once. Confirming an
        // Address prize sends nothing while this is null.
        AccountModuleManager._currentAddressInfo = mChosenAddress;
        // Without the icon the step is taken directly, even if a video has become ready since;
        // with it, PrizeOrders still checks that one is ready now.
        PrizeOrders.Begin(step, mCurData, mIsVideoFirst);
    }

    private void OnConfirmClick()
    {
        // Only a bound account leads to the confirm step, which sends no address. A visitor is
        // asked to log in, and anyone else to bind an account; neither starts a step, so the
        // button has to be pressed again afterwards.
        if (OauthDataMgr.IsBindPaypalAccount)
            Begin(WatchType.ConfirmFictitiousOrder);
        else if (OauthDataMgr.CheckIsVisitor())
            APPFunctionJumpManager.S_Instance.ShowLoginTips(null, UISettingPopWindow.OnLogOutClick);
        else
            UIInputBindPaypalPopWindow.Show();
    }
}
