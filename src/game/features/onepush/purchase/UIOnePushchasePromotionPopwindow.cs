/*
 * Offers one voucher pack for sale and closes itself when the offer runs out or is paid for.
 * InitViewInfo fills the window and starts the countdown, whose ticks go to ShowTimeLeft. A press
 * on the pay button requests an order; the answer arrives as an event and is passed to the store
 * page to carry out the payment. A later event with new balances closes the window.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>Sells the pack of coins that comes with vouchers, for as long as it is on offer.</summary>
public class UIOnePushchasePromotionPopwindow : UIBasePopWindowTweenEffect
{
    [Element] private Text m_DiamondNumber = null!;
    [Element] private Text m_PayNumber = null!;
    [Element] private Text m_AddFree = null!;
    [Element] private Text m_EqualMoney = null!;
    [Element] private Text m_Countdown = null!;
    [Element] private Button m_CloseBtn = null!;
    [Element] private Button m_PayBtn = null!;
    [Element] private NetImage m_DiamondIcon = null!;
    [Element] private NetImage m_Icon = null!;

    private readonly Countdown mOffer = new();
    private RechargeInfo mRechargeConfigInfoModel = new();

    public static void ShowPromotionView(RechargeInfo pack) =>
        UIPageManager.ShowPopWindow<UIOnePushchasePromotionPopwindow>()?.InitViewInfo(pack);

    protected override void RegisterButtonEvent()
    {
        m_PayBtn.Clicked += OnPayClick;
        m_CloseBtn.Clicked += () =>
        {
            Trace(AppsFlyerEventDefine.OnePush_PromotionClose);
            HidePopWindow();
        };
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<RechargeGoInfo>(UIEventUsage.ResponseGoRecharge, static (_, order) => UIStorePage.GoRechargeProcess(order));
        Listen<AccountMemberInfo?>(UIEventUsage.UINotifyPaySucces, (_, balances) =>
        {
            // The notice can come without balances, and then the window stays open.
            if (balances is not null)
                HidePopWindow();
        });
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        Trace(AppsFlyerEventDefine.OnePushCharPromitionEvernt);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Without this the countdown could go on calling ShowTimeLeft for a window that is gone,
        // and close it again at zero.
        mOffer.Stop();
    }

    private void InitViewInfo(RechargeInfo pack)
    {
        mRechargeConfigInfoModel = pack;
        m_DiamondNumber.Value = $"+{pack.itemNum}";
        m_AddFree.Value = Say("@OnePushExtra", pack.GiftItemNum);
        m_EqualMoney.Value = $"≈${QelCommon.HandleCurrencyDisplay(pack.giftPrize, 2)}";
        m_PayNumber.Value = Price(pack.moneyPay);
        m_DiamondIcon.ShowPicture(pack.promotionImgUrl, 107);
        m_Icon.ShowPicture(pack.giftItemPic, 34);

        // The end of the offer is in Unix seconds, as is the current UTC time. With less than one
        // second to go, or an end already past, the countdown is hidden but the pack stays on
        // show.
        var seconds = pack.giftEndTime - DateTime_Ex.UtcNowToTimestamp_Second();
        m_Countdown.Object.Active = seconds >= 1;
        if (seconds < 1)
            return;
        mOffer.Start(seconds, ShowTimeLeft);
        // Writes the first text right here, so the window does not open with an old one.
        ShowTimeLeft(TimeSpan.FromSeconds(seconds));
    }

    private void ShowTimeLeft(TimeSpan left)
    {
        // Days stand apart from hours: 90000 seconds read as 1 day 01:00. Seconds are left out, so
        // the last minute reads 00:00 before the window closes.
        m_Countdown.Value = $"{left.Days} {Say("@super_lotto_day")} {left.Hours:00}:{left.Minutes:00}";
        if (left <= TimeSpan.Zero)
            HidePopWindow();
    }

    private void OnPayClick()
    {
        Trace(AppsFlyerEventDefine.OnePush_PromotionBuy);
        // With none left the player is told so and no order is requested; the window stays open.
        if (mRechargeConfigInfoModel.promotionLimit < 1)
        {
            Tell("@FirstServed");
            return;
        }
        // The type is not a parameter of the request but shared state, so it is set before the
        // request goes out.
        RechargeDataMgr.currentRechargeType = RechargeType.VoucherPromotion;
        RechargeModuleManager.RequestGoRecharge($"{mRechargeConfigInfoModel.id}");
    }
}
