/*
 * Shows one offer of a list and reports a click on its button to whoever filled the row. OnCreated
 * attaches the handler, while ShowItemView only replaces the offer and the callback, so a row can
 * be filled again without adding a second handler.
 */
namespace Qel.Brenlo;

/// <summary>One of several offers.</summary>
public class UIHomeRechargeItem : Component
{
    [Element("BgImage/Image/ExtraText")] private Text m_txtExtraText = null!;
    [Element("BgImage/CountText")] private Text m_txtCountText = null!;
    [Element("RechargeButton")] private Button m_btnRechargeButton = null!;
    [Element("RechargeButton/RechargeButtonText")] private Text m_txtRechargeButtonText = null!;
    [Element("BgImage/IconImage")] private NetImage m_imgIconImage = null!;

    private RechargeInfo mRechargeModel = new();
    private Action<RechargeInfo>? mClickRechargeCallback;

    public void ShowItemView(RechargeInfo offer, Action<RechargeInfo> clickCallback)
    {
        mRechargeModel = offer;
        mClickRechargeCallback = clickCallback;
        m_txtRechargeButtonText.Value = Cash(offer.moneyPay);
        m_txtCountText.Value = $"x {offer.itemNum}";
        m_txtExtraText.Value = Say("@RechargeExtra", QelCommon.HandleCurrencyDisplay(offer.GiftItemNum, 2));
        m_imgIconImage.ShowPicture(offer.promotionImgUrl, 111);
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        // Both fields are read at the click, so the latest offer is passed on; before the first
        // ShowItemView the callback is null and a click does nothing.
        m_btnRechargeButton.Clicked += () => mClickRechargeCallback?.Invoke(mRechargeModel);
    }
}
