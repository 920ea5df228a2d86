/*
 * Asks for the account that a good is sent to: an empty input only brings a message, and other
 * text goes to Redeem as the account field, for the good that InitView stored.
 */
namespace Qel.Brenlo;

/// <summary>Redeems a good that is sent to an account.</summary>
public class UIRedeemAccountPopWindow : UIRedeemPopWindow
{
    [Element] private Button m_VerificationButton = null!;
    [Element] private InputField m_AccountField = null!;

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_VerificationButton.ClickedWhileOpen(this, () =>
        {
            if (m_AccountField.Value.Length == 0)
                Tell("@InputPayPalAccount");
            else
                Redeem(("account", m_AccountField.Value));
        });
    }
}
