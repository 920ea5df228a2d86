/*
 * Shows one pack in a recycled row of the coin list. The list fills the row anew for each pack,
 * and a press on the button hands the whole row to the callback, which reads the pack from it.
 */
namespace Qel.Brenlo;

/// <summary>A coin pack of the store.</summary>
public class UIPayItem : EnhancedScrollerCellView
{
    [Element] private NetImage m_Badge = null!;
    [Element] private Text m_CoinName = null!;
    [Element] private Text m_Number = null!;
    [Element] private Button m_Buy = null!;
    [Element] private Text m_AddNumber = null!;
    [Element] private NetImage m_RecordIcon = null!;

    /// <summary>
    /// Replaced at each filling. The button's handler is attached just once and reads this field at
    /// the press, so a reused row answers for its present pack.
    /// </summary>
    private Action<UIPayItem>? mItemClickCallback;

    public RechargeInfo mRechareItem { get; private set; } = new();

    public void InitExchangeDiamondListItem(RechargeInfo pack, Action<UIPayItem> clickCallback)
    {
        mRechareItem = pack;
        mItemClickCallback = clickCallback;
        // While a store reviews the app, nothing may look as if it gave cash away.
        var isCash = pack.giftItemId == BusiType.Dollar;
        var isReview = CommonDataMgr.IsVerify();
        m_Badge.ShowPicture(pack.badge, 100, hasStandIn: false);
        m_CoinName.Value = pack.title ?? "";
        m_Number.Value = "$" + Plain(pack.moneyPay);
        // The frame's picture needs both avatarFrame and avatarFrameDay to be at least 1; a pack
        // with a frame but 0 days shows itemPic.
        if (isCash && isReview)
            m_RecordIcon.SetSprteFromResourcesUri("UISprites/icons/coin");
        else
            m_RecordIcon.ShowPicture(pack is { avatarFrame: >= 1, avatarFrameDay: >= 1 } ? pack.avatarPic : pack.itemPic, 70);
        m_AddNumber.Object.Active = pack.GiftItemNum > 0;
        m_AddNumber.Value = "+" + (isCash && !isReview ? Cash(pack.GiftItemNum) : $"{Plain(pack.GiftItemNum)} {Say("@coinsDescTitle")}");
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_Buy.Clicked += () => mItemClickCallback?.Invoke(this);
    }
}
