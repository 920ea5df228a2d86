/*
 * Shows a single offer with its coins, cash, frame days and price, and orders it through the base
 * class when the purchase button is clicked. ShowRechrgeSignalView opens the window and then fills
 * it, which also stores the offer for that click.
 */
namespace Qel.Brenlo;

/// <summary>One offer of the store: coins, cash and a frame for one price.</summary>
public class UIHomeRechargeSignalPopup : UIRechargeOfferPopup
{
    /// <summary>The price that the template has a picture of.</summary>
    private const double S_PicturedPrice = 0.99;

    [Element] private Text m_DaysNumber = null!;
    [Element] private Text m_MoneyNumber = null!;
    [Element] private Text m_CoinNumber = null!;
    [Element] private Text m_PurchaseNumber = null!;
    [Element] private Button m_PurchaseBtn = null!;
    [Element] private Text m_MoneyMax = null!;
    [Element] private Text m_Money = null!;
    [Element] private SceneObject m_MoneyImg = null!;

    private RechargeInfo mRechargeConfigInfoModel = new();

    public static UIHomeRechargeSignalPopup? ShowRechrgeSignalView(RechargeInfo offer)
    {
        var window = UIPageManager.ShowPopWindow<UIHomeRechargeSignalPopup>();
        window?.ShowSignalRechargeInfor(offer);
        return window;
    }

    public void ShowSignalRechargeInfor(RechargeInfo offer)
    {
        mRechargeConfigInfoModel = offer;
        m_CoinNumber.Value = "x" + QelCommon.ConverDoubleToIntN0(offer.itemNum);
        m_DaysNumber.Value = APPFunctionJumpManager.S_Instance.GetNumberStringByType(offer.avatarFrameDay, BusiType.AvatarFrame, false);
        m_PurchaseNumber.Value = Say("@OnlyNumber", Limit);
        m_MoneyNumber.Value = Cash(offer.GiftItemNum);
        // An exact comparison, so only this one price gets the picture.
        m_MoneyImg.Active = offer.moneyPay == S_PicturedPrice;
        // The price is written out only when the picture is off; otherwise both would show it.
        m_Money.Value = m_MoneyImg.Active ? "" : "$" + Plain(offer.moneyPay);
        // An offer whose money is 0 has no second amount to show, so the text is hidden.
        m_MoneyMax.Object.Active = offer.money != 0;
        m_MoneyMax.Value = "$" + Plain(offer.money);
    }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        // Reads the field at the click, so the offer shown last is ordered; the base class first
        // checks that the window is open and that promotionLimit is at least 1.
        m_PurchaseBtn.Clicked += () => OnRechargeItemClickCallback(mRechargeConfigInfoModel);
    }
}
