/*
 * Lets the player choose between paying with vouchers and paying the full price, then sends the
 * purchase. InitViewInfo works out once how many vouchers would go and what they cover, and starts
 * with them chosen. UseVouchers afterwards only flips the choice and the price shown, and
 * OnPayClick sends the stored values.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>Asks whether the player's vouchers shall pay for a purchase, as far as they go.</summary>
public class UIOnePushDiscountCouponPopwindow : UIBasePopWindow
{
    [Element] private Button m_BlackBGImg = null!;
    [Element] private Button m_CloseBtn = null!;
    [Element] private Button m_UseDiscountBtn = null!;
    [Element] private SceneObject m_Select = null!;
    [Element] private SceneObject m_UnSelect = null!;
    [Element] private Text m_Discount = null!;
    [Element] private Text m_DiscountCount = null!;
    [Element] private Button m_PayBtn = null!;
    [Element] private Text m_PayMoney = null!;

    private VoucherModuleResponse m_VoucherModel = new();
    private bool m_IsAllExchange;
    private int m_CurBetAmount;
    private double m_TotalPrize;
    private float m_Timeout;

    /// <summary>So many vouchers would be used, for so much of the price.</summary>
    private int m_Number;

    private double m_Money;

    public static void ShowDiscountCouponView(VoucherModuleResponse voucher, int amount, double totalPrice, float timeout) =>
        UIPageManager.ShowPopWindow<UIOnePushDiscountCouponPopwindow>()?.InitViewInfo(voucher, amount, totalPrice, timeout);

    protected override void RegisterButtonEvent()
    {
        m_BlackBGImg.Clicked += () => UIPageManager.HidePopwindow(this);
        m_CloseBtn.Clicked += () => UIPageManager.HidePopwindow(this);
        m_UseDiscountBtn.Clicked += OnUseDiscountClick;
        m_PayBtn.Clicked += OnPayClick;
    }

    private void InitViewInfo(VoucherModuleResponse voucher, int amount, double totalPrice, float timeout)
    {
        m_VoucherModel = voucher;
        m_CurBetAmount = amount;
        m_TotalPrize = totalPrice;
        m_Timeout = timeout;
        // Vouchers never cover more than the price: worth 5 against a price of 2 they cover 2 and
        // leave 0 to pay, while worth 0.50 they leave 1.50.
        m_Money = Math.Min(voucher.ExchangeCash, totalPrice);
        // In decimals, or 100 vouchers a dollar would make 28 of $0.29.
        var needed = (int)((decimal)voucher.exchangeRatio * (decimal)totalPrice);
        // If the whole holding is worth no more than the price, all of it goes. Otherwise only the
        // needed part does, with the fraction cut off: at a ratio of 100, a price of 0.29 takes
        // 29.
        m_Number = voucher.ExchangeCash <= totalPrice ? voucher.Quantity : needed;
        m_Discount.Value = Say("@ExchangeVouchers", m_Number, QelCommon.HandleCurrencyDisplay(m_Money, 2));
        m_DiscountCount.Value = Say("@VouchersCount", voucher.Quantity);
        UseVouchers(true);
    }

    private void UseVouchers(bool isUsed)
    {
        m_IsAllExchange = isUsed;
        m_Select.Active = isUsed;
        m_UnSelect.Active = !isUsed;
        // Only the display subtracts the vouchers; m_TotalPrize stays whole so that the choice can
        // be flipped back and forth.
        m_PayMoney.Value = Price(isUsed ? m_TotalPrize - m_Money : m_TotalPrize);
    }

    private void OnUseDiscountClick() => UseVouchers(!m_IsAllExchange);

    private void OnPayClick()
    {
        // The full price is sent along with the number and worth of the vouchers whichever way the
        // player chose; m_IsAllExchange carries the choice. The window then closes without waiting
        // for the answer.
        TreasureSocketClient.Instance.RequestTreassureBetAmount(m_CurBetAmount, m_TotalPrize, m_Timeout,
            m_IsAllExchange, m_VoucherModel.Id, m_Number, m_Money, 0, 0);
        UIPageManager.HidePopwindow(this);
    }
}
