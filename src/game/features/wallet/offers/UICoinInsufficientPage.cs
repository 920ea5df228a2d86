/*
 * Lets a player short of coins watch a video, share or buy, and decides which buy button to show
 * when the list of packs arrives. Showing the window requests the packs and starts the countdown
 * on the video button; the answer then stores the promotions and turns on one of the two buy
 * buttons. Closing the window and the recharge button both use the stored promotions.
 */
namespace Qel.Brenlo;

/// <summary>Offers a player who is short of coins every way to more: a video, a share, the store and its offers.</summary>
public class UICoinInsufficientPage : UICoinShortagePopup
{
    [Element] private Button m_onWatch = null!;
    [Element] private Button m_onShare = null!;
    [Element] private Text m_adText = null!;
    [Element] private Button m_DoubleBtn = null!;
    [Element] private Button m_RechargeBtn = null!;

    private List<RechargeInfo> m_RechargePromotionModel = [];

    public static UICoinInsufficientPage? ShowCoinsufficientPop() =>
        UIPageManager.ShowPopWindow<UICoinInsufficientPage>();

    /// <summary>Shows the offers, if there are any.</summary>
    public void ShowRecharge() => UIRechargeOfferPopup.ShowOffers(m_RechargePromotionModel);

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_onWatch.Clicked += OnWatchClick;
        m_onShare.ClickedWhileOpen(this, Share);
        m_DoubleBtn.Clicked += OpenStore;
        m_RechargeBtn.Clicked += OnRechargeClick;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_DoubleBtn.Object.Parent!.FillFrom(
            static () => RechargeModuleManager.RequestGetRecharge("1", RechargeType.All, true, true), static () => true);
        // Both stay off until OnResponseGetAllPacks can choose between them.
        m_DoubleBtn.Object.Active = m_RechargeBtn.Object.Active = false;
        StartCoolDown(m_onWatch, m_adText);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<List<RechargeInfo>>(UIEventUsage.ResponseGetAllRechargeDiamondData, OnResponseGetAllPacks);
    }

    protected override void OnCloseButtonClick()
    {
        // Opens the offers before this window hides; with an empty list ShowOffers opens nothing
        // and the window just closes.
        ShowRecharge();
        base.OnCloseButtonClick();
    }

    private void OnResponseGetAllPacks(int messageId, List<RechargeInfo> packs)
    {
        m_RechargePromotionModel = packs.FindAll(static pack => pack.rechargeType == RechargeType.Promotion);
        m_DoubleBtn.Object.Active = packs.Exists(static pack =>
            pack is { rechargeType: RechargeType.Normal, giftTargetValue: 1, GiftItemNum: > 0 });
        // The reverse of the line above, so just one button shows: without a normal pack that has
        // a gift and a giftTargetValue of 1, the player gets this one.
        m_RechargeBtn.Object.Active = !m_DoubleBtn.Object.Active;
    }

    private void OnRechargeClick()
    {
        if (m_RechargePromotionModel.Count > 0)
            ShowRecharge();
        else
            OpenStore();
    }

    private static void OnWatchClick()
    {
        // A null model does not match this pattern, so the video is refused only when a known
        // count is below 1.
        if (CommonDataMgr.mCommonIndexModel is { watchCount: < 1 })
            Tell("@HomeWatchAdTipNoTime");
        else
            Watch(WatchAdvertDataMgr.NoCoinAndGet);
    }
}
