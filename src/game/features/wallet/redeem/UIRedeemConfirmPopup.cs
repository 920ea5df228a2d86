namespace Qel.Brenlo;

/// <summary>Redeems a good that needs nothing but a yes.</summary>
public class UIRedeemConfirmPopup : UIRedeemPopWindow
{
    [Element] private Button m_onCancel = null!;
    [Element] private Button m_onRedeem = null!;

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_onCancel.Clicked += Close;
        m_onRedeem.ClickedWhileOpen(this, () => Redeem());
    }
}
