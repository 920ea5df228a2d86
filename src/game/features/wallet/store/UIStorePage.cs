/*
 * Runs the store window, with a tab for coin packs and one for avatar frames. RequestOffers
 * empties the pack list and asks for both kinds of goods; the answers come back as events and
 * redraw the lists. The pack list belongs to RechargeDataMgr and is changed in place here, and an
 * entry in it without an iapId stands for the video row. A press on a pack only asks the server
 * for an order, and GoRechargeProcess starts the payment once that order arrives.
 */
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>Sells coins for money, and frames for the avatar for coins.</summary>
public class UIStorePage : UIBasePopWindow
{
    /// <summary>From here on the balance is written short.</summary>
    private const double S_Million = 1_000_000;

    [Element] private Button m_onBack = null!;
    [Element] private SceneObject m_CoinPanel = null!;
    [Element] private Button m_AvatarBtn = null!;
    [Element] private SceneObject m_AvatarPanel = null!;
    [Element] private Button m_CoinBtn = null!;
    [Element("CoinScrollView")] private RecyclingList m_ScrollView = null!;
    [Element] private Text m_CoinNumber = null!;
    [Element] private Image m_ImageBanner = null!;
    [Element] private RecyclingList m_AvatarScrollView = null!;
    [Element] private SceneObject m_CoinBannerTexts = null!;
    [Element] private SceneObject m_AvatarBannerTexts = null!;

    public override bool mIsPopWindowBlockAnyWherePopWindow { get; set; } = true;

    public override bool mIsOpenBackCloseBit { get; set; } = true;

    private static List<RechargeInfo> Packs => RechargeDataMgr.rechargeInfoList;

    /// <summary>Has a server's order paid: in the phone's store, or by the phone's own service.</summary>
    public static void GoRechargeProcess(RechargeGoInfo order)
    {
        // An order for any other payment goes straight on; only the Huawei one has to wait until
        // huaweiIsEndPay is true.
        if (order.payment != (int)PayType.Huawei)
            AppIAPManager.S_Instance.BeginPurchasing(order.id, order.rechargeNo ?? "", order.payment);
        else if (RechargeDataMgr.huaweiIsEndPay)
        {
            // Lowered before the payment begins, so a second Huawei order that arrives meanwhile
            // is dropped. In this class only opening the store raises it again.
            RechargeDataMgr.huaweiIsEndPay = false;
            APPFunctionJumpManager.S_Instance.EntryHuaWeiPay(order.identifier ?? "", order.rechargeNo ?? "", $"{order.payment}");
        }
    }

    /// <summary>A pack was delivered. Its gift may be used up now, and an open store must not promise it again.</summary>
    public static void OnPackDelivered()
    {
        // A store that is cached but hidden is left alone, since it asks for its offers anyway
        // when it next becomes visible.
        if (UIPageManager.TryGetUIPopWindowFromCache(NameDefine.UIStorePopWindowName, 0) is UIStorePage { mIsActivite: true } store)
            store.RequestOffers();
    }

    public void ShowStoreType(StoreType type)
    {
        if (type == StoreType.Coins)
            OnCoinClick();
        else if (type == StoreType.AvatarFrame)
            OnAvatarClick();
    }

    public void OnCoinClick() => ShowTab(isCoins: true, SpritePathDefine.CoinBannerSpritePath, m_ScrollView);

    public void OnAvatarClick() => ShowTab(isCoins: false, SpritePathDefine.AvatarFrameBannerSpritePath, m_AvatarScrollView);

    protected override void GetUIComponentReference()
    {
        var pack = m_ScrollView.Template(PathDefine.UIPayItemPath);
        var video = m_ScrollView.Template(PathDefine.UIAwardItemPath);
        m_ScrollView.Count = static () => Packs.Count;
        // Packs and the video row may differ in height, so this and RowFor must both go by
        // IsVideoRow. A template that is missing counts as height 0.
        m_ScrollView.SizeOf = index => (IsVideoRow(index) ? video : pack)?.Rect.Size.Y ?? 0;
        m_ScrollView.RowFor = index => IsVideoRow(index)
            ? m_ScrollView.Row<UIAwardAdItem>(video, static _ => { })
            : m_ScrollView.Row<UIPayItem>(pack, row => row.InitExchangeDiamondListItem(Packs[index], OnPayItemClick));
        // Until the frames have been answered the list is null, which is shown as no rows.
        m_AvatarScrollView.Show<UIIconFramePayItem, ExchangeConfigItemModel>(PathDefine.UIAvatarItemPath,
            static () => ExchangeDataMgr.newExchangeInfoList?.list ?? [], static (row, frame) => row.InitExchangeDiamondListItem(frame));
    }

    protected override void RegisterButtonEvent()
    {
        m_onBack.Clicked += OnBackMenuClickClosePopWindow;
        m_CoinBtn.Clicked += OnCoinClick;
        m_AvatarBtn.Clicked += OnAvatarClick;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        // A Huawei payment begun in an earlier visit must not block the orders of this one.
        RechargeDataMgr.huaweiIsEndPay = true;
        RequestOffers();
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.RechargeList, false);
        ShowCoins();
        // Paired with OnBeforeInVisible, which lowers it again.
        TreasureDataMgr.S_Instance.isOpenStorePop = true;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        // The message's own list is ignored: ShowPacks reads Packs, so the new packs must already
        // have been added there when this event is raised.
        Listen<List<RechargeInfo>>(UIEventUsage.ResponseGetRechargeDiamondData, (_, _) => ShowPacks());
        Listen<RechargeGoInfo>(UIEventUsage.ResponseGoRecharge, static (_, order) => GoRechargeProcess(order));
        Listen<ExchangeListResponse>(UIEventUsage.ResponseGetNewExchangeNewProp, OnResponseGetNewExchangeNewProp);
        Listen<ExchangeInfo>(UIEventUsage.ResponseExchangeSuccess, OnResponseExchangeSuccess);
        Listen<AccountMemberInfo>(UIEventUsage.ResponseWatchAd, OnResponseWatchAd);
        Listen(UIEventUsage.Notify_AccountReflush, _ => ShowCoins());
        // The day's videos for coins come with the frames, which may be out of sight.
        Listen(UIEventUsage.Notify_OneDayPass, static _ => Inquiry.SendQuietly(ExchangeModuleManager.RequestExchangeNewProp));
        Listen<WatchRewardType>(UIEventUsage.ResponseRequerstAfterWatch, (_, reward) =>
        {
            if (reward == WatchRewardType.ShopAddCoin)
                RequestOffers();
        });
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        if (UIStoreDescriptionPop.CheckIsFirstEntryStore())
            UIStoreDescriptionPop.ShowStoreDescription();
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        TreasureDataMgr.S_Instance.isOpenStorePop = false;
    }

    /// <summary>
    /// The window is closed by the callback given to AfterDraw, and not directly by the press.
    /// </summary>
    protected override void OnBackMenuClickClosePopWindow() =>
        AfterDraw(AdvertHomeLocation.ShopBack, () => UIPageManager.HidePopwindow(this));

    /// <summary>
    /// The blank entry that OnResponseGetNewExchangeNewProp inserts is recognised by this alone. A
    /// real pack therefore needs an iapId to be drawn as a pack.
    /// </summary>
    private static bool IsVideoRow(int index) => string.IsNullOrEmpty(Packs[index].iapId);

    /// <summary>
    /// The two groups of objects are always switched together and in opposite ways. The list is
    /// reloaded after it has become active.
    /// </summary>
    private void ShowTab(bool isCoins, string banner, RecyclingList list)
    {
        m_CoinPanel.Active = m_ScrollView.Object.Active = m_CoinBannerTexts.Active = isCoins;
        m_AvatarPanel.Active = m_AvatarScrollView.Object.Active = m_AvatarBannerTexts.Active = !isCoins;
        m_ImageBanner.ShowSprite(banner);
        list.Reload();
    }

    private void RequestOffers()
    {
        // Answers are added to what is there, so old packs would stay beside the new ones. This
        // also removes the video row, which returns with the answer about the frames. The reload
        // follows at once, so that no row is drawn for an index that is gone.
        Packs.Clear();
        m_ScrollView.Reload();
        m_ScrollView.Object.FillFrom(static () => RechargeModuleManager.RequestGetRecharge("1", RechargeType.Normal, true, true));
        m_AvatarScrollView.Object.FillFrom(ExchangeModuleManager.RequestExchangeNewProp,
            static () => ExchangeDataMgr.newExchangeInfoList is not null);
    }

    /// <summary>Answers are appended, and two deliveries at once ask twice: the later word on each pack holds.</summary>
    private void ShowPacks()
    {
        // GroupBy keeps the place where an id first appeared, and Last takes its newest copy: ids
        // 1, 2, 1, 3 become 1, 2, 3 with the second copy of 1. Blank video entries share one id
        // and so fold into one. ToList must run before Clear, or the lazy query would read an
        // emptied list.
        var latest = Packs.GroupBy(static pack => pack.id).Select(static copies => copies.Last()).ToList();
        Packs.Clear();
        Packs.AddRange(latest);
        m_ScrollView.Reload(keepPosition: true);
    }

    /// <summary>
    /// The winnings not yet told are held back: with 5,000 coins and 300 untold, 4,700 is shown.
    /// Without a current page nothing is subtracted.
    /// </summary>
    private void ShowCoins()
    {
        // A game behind it may still be showing how a win comes about.
        var coins = OauthDataMgr.UserConin - (UIPageManager.CurUIBaseChangePage?.UntoldCoins ?? 0);
        // 999,999 is still written in full; 1,000,000 is the first balance to be shortened.
        m_CoinNumber.Value = coins < S_Million ? Coins(coins) : QelCommon.HandleMoneyFormat(coins);
    }

    private void OnResponseGetNewExchangeNewProp(int messageId, ExchangeListResponse offers)
    {
        if (offers.watchCount > 0 && !CommonDataMgr.IsVerify())
        {
            // At the front it stays the first row whether the packs are already here or are
            // appended later. If a blank entry is there already, ShowPacks merges the two.
            Packs.Insert(0, new RechargeInfo());
            ShowPacks();
        }
        CommonDataMgr.UpdateWatchAdCount(offers.watchCount);
        CommonDataMgr.UpdateStoreWatchNextSecond(offers.watchNextSeconds);
        // The rows read ExchangeDataMgr and not this message, so the manager must hold the new
        // frames by now.
        m_AvatarScrollView.Reload(keepPosition: true);
    }

    private static void OnPayItemClick(UIPayItem row)
    {
        RechargeDataMgr.currentRechargeType = RechargeType.Normal;
        // No money moves yet. The server's order comes back as ResponseGoRecharge, and that starts
        // the payment.
        RechargeModuleManager.RequestGoRecharge($"{row.mRechareItem.id}");
    }

    private static void OnResponseExchangeSuccess(int messageId, ExchangeInfo bought)
    {
        OauthDataMgr.UpdateAccount(bought.memberInfo, false, true);
        // The reply is used only for the balances. Which frame was bought, with its picture and
        // days, is read from what the managers remember of the last exchange, so those values must
        // be set before the answer comes.
        ShowNewFrame(AccountDataMgr.SelectFamreItemId, ExchangeModuleManager.m_CulExchangeImageUrl,
            ExchangeModuleManager.m_CulExchangeTimeNumber);
    }

    private static void OnResponseWatchAd(int messageId, AccountMemberInfo won)
    {
        OauthDataMgr.UpdateAccount(won, false, true);
        // Only the first item won is presented; with a null or empty list the balances change and
        // no window appears.
        if (won.items is [var frame, ..])
            ShowNewFrame((int)frame.ItemId, frame.ItemPic ?? "", frame.ItemNum);
    }

    /// <summary>
    /// Shared by a purchase and a video's reward. The frame is not put on by itself: the first
    /// action asks the server to set it, the second shares an invitation that earns no reward.
    /// </summary>
    private static void ShowNewFrame(int frame, string picture, double days)
    {
        WalletParts.Chime();
        UIImageTipsPopupPage.ShowTipsPop("@SUCCESS", picture, "@Apply", "@shareBtnTxt", false, WalletParts.Days(days),
            () => AccountModuleManager.RequestSetFrames($"{frame}"),
            static () => AccountModuleManager.ShareInvitation(isGetReward: false), null, 0);
    }
}
