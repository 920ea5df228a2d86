/*
 * Offers coins for cash, with a second button that either plays a video or shares.
 * ShowExchangeCoinPop opens the window and hands the offer to SetPopView, which keeps the offer
 * and the video flag for the click handlers to read later. An answer to an exchange, or a late
 * order on the same path, hides the window.
 */
using System.Globalization;

namespace Qel.Brenlo;

/// <summary>Sells coins for cash to a player who has run out of them, beside the video or the share that he has left.</summary>
public class UIExchangeCoinPage : UICoinShortagePopup
{
    /// <summary>The width of the offer when it stands alone, and beside the free coins.</summary>
    private const float S_Alone = 510, S_Beside = 261;

    [Element] private LayoutRect m_ExchangeCoin = null!;
    [Element] private Text m_Coin = null!;
    [Element] private Button m_ExchangeBtn = null!;
    [Element] private Text m_Money = null!;
    [Element] private SceneObject m_FreeCoins = null!;
    [Element] private Button m_AdShareBtn = null!;
    [Element] private Text m_AdShare = null!;
    [Element] private SceneObject m_AdIcon = null!;
    [Element] private NetImage m_Image = null!;

    private bool m_IsShowAd;
    private BankruptcyProtectionModel? m_ExchangeData;

    public static UIExchangeCoinPage? ShowExchangeCoinPop(bool isShowAd, bool isShowShare, BankruptcyProtectionModel? model)
    {
        var window = UIPageManager.ShowPopWindow<UIExchangeCoinPage>();
        window?.SetPopView(isShowAd, isShowShare, model);
        return window;
    }

    /// <summary>Fills it; a video goes before a share.</summary>
    public void SetPopView(bool isShowAd, bool isShowShare, BankruptcyProtectionModel? model)
    {
        m_IsShowAd = isShowAd;
        // With a null model both texts are emptied, and OnExchangeClick sends nothing.
        m_ExchangeData = model;
        (m_Coin.Value, m_Money.Value) = model is null ? ("", "") : ("x" + Coins(model.coinNum), Cash(model.costMoney));
        m_Image.ShowPicture(model?.coinPic, 90);
        m_FreeCoins.Active = isShowAd || isShowShare;
        // Either flag gives a width of 261; only when both are false does the offer take 510.
        m_ExchangeCoin.SetSizeDataX(m_FreeCoins.Active ? S_Beside : S_Alone);
        m_AdIcon.Active = isShowAd;
        // The countdown now owns the button's label and its Interactable state and rewrites both
        // on each tick, so the share text below must not be set as well.
        if (isShowAd)
        {
            StartCoolDown(m_AdShareBtn, m_AdShare);
            return;
        }
        // A countdown left from an earlier call would soon overwrite the share text and could turn
        // the button off again.
        StopCoroutineTime();
        m_AdShareBtn.Interactable = true;
        m_AdShare.Value = Say("@shareTxt");
    }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_ExchangeBtn.ClickedWhileOpen(this, OnExchangeClick);
        m_AdShareBtn.ClickedWhileOpen(this, OnAdShareClick);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<ExchangeOrderResponse>(UIEventUsage.ResponsePopExchangeCoin, (_, _) => HidePopWindow());
        ListenToLateOrders(() => HidePopWindow(), RequestPaths.ExchangeBankruptcyUrl);
    }

    private void OnExchangeClick()
    {
        // The invariant culture keeps the decimal point whatever the device's language: 1.5 is
        // sent as 1.5, not as 1,5. G7 rounds to seven significant digits.
        if (m_ExchangeData is { } offer)
            ExchangeModuleManager.RequestExchangeBankruptcy(offer.costMoney.ToString("G7", CultureInfo.InvariantCulture),
                $"{offer.coinNum}");
    }

    private void OnAdShareClick()
    {
        if (m_IsShowAd)
            Watch(0);
        else
            Share();
    }
}
