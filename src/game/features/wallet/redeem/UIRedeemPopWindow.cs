namespace Qel.Brenlo;

/// <summary>The last word before a good is redeemed. What the good needs from the player decides which window asks for it.</summary>
public abstract class UIRedeemPopWindow : UIBasePopWindowTweenEffect
{
    [Element] private Text m_RedeemName = null!;
    [Element] private NetImage m_RedeemIcon = null!;
    [Element] private Text m_redeemItemPrice = null!;
    [Element] private Button m_onClose = null!;

    protected MaterialInfo m_MaterialInfo { get; private set; } = new();

    /// <summary>Opens the window of this good; one that needs something unknown has none.</summary>
    public static void Show(MaterialInfo good)
    {
        UIRedeemPopWindow? window = (RequireInfoType)good.requireInfo switch
        {
            RequireInfoType.Account => UIPageManager.ShowPopWindow<UIRedeemAccountPopWindow>(),
            RequireInfoType.Address => UIPageManager.ShowPopWindow<UIRedeemMaterialPopWindow>(),
            RequireInfoType.Redeem => UIPageManager.ShowPopWindow<UIRedeemConfirmPopup>(
                NameDefine.UIRedeemConfirmPopupName, PathDefine.UIRedeemConfirmPopupPath),
            _ => null,
        };
        window?.InitView(good);
    }

    public virtual void InitView(MaterialInfo good)
    {
        m_MaterialInfo = good;
        m_RedeemName.Value = good.title ?? "";
        m_redeemItemPrice.Value = $"{good.fromItemNum}";
        m_RedeemIcon.ShowPicture(good.itemPic, m_RedeemIcon.Rect.Size.X);
    }

    protected override void RegisterButtonEvent() => m_onClose.Clicked += Close;

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<ExchangeInfo>(UIEventUsage.ResponseExchangeSuccess, (_, result) =>
        {
            Tell(result.tips);
            OauthDataMgr.UpdateAccount(result.memberInfo, false, true);
            WalletParts.Chime();
            Close();
        });
        ListenToLateOrders(Close, RequestPaths.ExchangeUrl);
    }

    protected virtual void Close() => HidePopWindow();

    /// <summary>Orders the good, with the fields that say where it shall go.</summary>
    protected void Redeem(params (string Name, string Value)[] destination) =>
        ExchangeModuleManager.RequestExchange($"{m_MaterialInfo.id}", false, destination);
}
