/*
 * Shows one avatar frame and decides what its button offers. The click reads the frame from
 * m_Data, which is replaced at each filling, so a row offers the frame it shows. Offer leads to a
 * refusal, a purchase, the coin packs, or a choice between packs and a video. Purchase and video
 * both hand over details of the frame through shared managers.
 */
namespace Qel.Brenlo;

/// <summary>A frame of the store, bought with coins or won by a video.</summary>
public class UIIconFramePayItem : EnhancedScrollerCellView
{
    [Element] private NetImage m_Icon = null!;
    [Element] private Text m_CoinName = null!;
    [Element] private Text m_Number = null!;
    [Element] private Button m_ShopBtn = null!;
    [Element] private Text m_AddCoinNum = null!;
    [Element] private Text m_TimeText = null!;
    [Element] private NetImage m_FreeIcon = null!;
    [Element] private SceneObject m_VipGo = null!;
    [Element] private NetImage m_PayIcon = null!;
    [Element] private SceneObject m_AddDiamondPanel = null!;

    private ExchangeConfigItemModel m_Data = new();

    public void InitExchangeDiamondListItem(ExchangeConfigItemModel frame)
    {
        m_Data = frame;
        m_Icon.ShowPicture(frame.itemPic, 81);
        m_VipGo.Active = frame.isVip == 1;
        m_CoinName.Value = frame.title ?? "";
        m_FreeIcon.ShowPicture(frame.giftItemPic, 34);
        m_AddDiamondPanel.Active = frame.giftItemNum != 0;
        m_AddCoinNum.Value = $"+ {Say("@freeTxt")} {frame.giftItemNum}";
        m_TimeText.Value = WalletParts.Days(frame.itemNum);
        m_Number.Value = Coins(frame.fromItemNum);
        m_PayIcon.ShowPicture(frame.fromItemPic, 42);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_ShopBtn.Clicked += () => Offer(m_Data);
    }

    private static void Offer(ExchangeConfigItemModel frame)
    {
        // The first case that fits wins, so a VIP frame is refused to a user who fails the
        // recharge check, however many coins he has. At a price of 500, a user with 500 coins may
        // buy; one with 499 is sent to the packs, and is offered the video as well if watchCount
        // is at least 1.
        if (frame.isVip == 1 && !OauthDataMgr.CheckIsRechargeUser())
            UIPageHelpUtility.PushSpecialPromptPage(true, "", "@User_Store_Vip_Tips", "@confirm",
                PromptButtonStateEnum.OnlySureButton, null, true);
        else if (OauthDataMgr.UserConin >= frame.fromItemNum)
            UIImageTipsPopupPage.ShowTipsPop("@BuyThis", frame.itemPic ?? "", "@Sure", "", false, WalletParts.Days(frame.itemNum),
                () => Buy(frame), null, null, 0);
        else if (frame.watchCount < 1)
            UIPageHelpUtility.PushSpecialPromptPage_SureButton(true, "", "@InsufficientCoins", "@recharge", "@cancel",
                ShowPacks, null, true);
        else
        {
            // Both are stored before the tip opens, as the tip is given only the picture and the
            // days that watching brings, not the frame's item id.
            WatchAdvertDataMgr.S_Instance.SetWatchType(WatchType.Farme);
            WatchAdvertDataMgr.S_Instance.mWatchFarmeItemId = frame.itemId;
            UIImageTipsPopupPage.ShowTipsPop("@InsufficientCoins", frame.itemPic ?? "", "@recharge", "@freeTxt", true,
                WalletParts.Days(frame.watchGetItemNum), ShowPacks, null, null, WatchAdvertDataMgr.WearAvatarFrame);
        }
    }

    private static void Buy(ExchangeConfigItemModel frame)
    {
        // The request carries only the frame's own id, so the item id, picture and days are put in
        // place before it is sent.
        AccountDataMgr.SelectFamreItemId = frame.itemId;
        ExchangeModuleManager.m_CulExchangeImageUrl = frame.itemPic ?? "";
        ExchangeModuleManager.m_CulExchangeTimeNumber = frame.itemNum;
        ExchangeModuleManager.RequestExchange($"{frame.id}", false);
    }

    private static void ShowPacks() => APPFunctionJumpManager.S_Instance.EntryStorepage(StoreType.Coins);
}
