/*
 * Redeems a good that needs an address, and holds back the order until one is known. The trip to
 * the address list runs through static fields of AccountModuleManager: the address button sets the
 * flag, and when UIRedeemPage opens the good again, InitView takes the chosen address and resets
 * the flag. Without a chosen address the default one is requested, and its answer reaches ShowView
 * too.
 */
namespace Qel.Brenlo;

/// <summary>Redeems a good that comes in a parcel: to the default address, or to the one that the player has just chosen.</summary>
public class UIRedeemMaterialPopWindow : UIRedeemPopWindow
{
    [Element] private Button m_VerificationButton = null!;
    [Element] private Button m_AddressButton = null!;
    [Element] private Text m_helpText = null!;

    private AddressInfo? m_ThisAddressInfo;

    public override void InitView(MaterialInfo good)
    {
        base.InitView(good);
        // Has to be read before the lines below clear both fields. An address left there without
        // the flag is ignored.
        var chosen = AccountModuleManager._isMaterialPopEntry ? AccountModuleManager._currentAddressInfo : null;
        AccountModuleManager._currentMaterialinfo = good;
        AccountModuleManager._isMaterialPopEntry = false;
        AccountModuleManager._currentAddressInfo = null;
        ShowView(chosen);
        if (chosen is null)
            AccountModuleManager.RequestGetDefaultAddress();
    }

    /// <summary>Shows where the parcel will go.</summary>
    public void ShowView(AddressInfo? address)
    {
        // An id of 0 counts as no address, just like null, so the confirm button then shows a
        // message and orders nothing.
        m_ThisAddressInfo = address is { id: not 0 } ? address : null;
        m_helpText.Value = m_ThisAddressInfo is { } to ? $"{to.name}\n{to.mobile}\n{to.area},{to.country},{to.city}" : Say("@AddressEmpty");
    }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_AddressButton.Clicked += static () =>
        {
            AccountModuleManager._isMaterialPopEntry = true;
            APPFunctionJumpManager.S_Instance.EntryMyAddress(null);
        };
        m_VerificationButton.ClickedWhileOpen(this, () =>
        {
            if (m_ThisAddressInfo is null)
                Tell("@AddressEmpty");
            else
                Redeem(("addressId", $"{m_ThisAddressInfo.id}"));
        });
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<AddressInfo?>(UIEventUsage.ResponseGetDefaultAddressSuccess, (_, address) => ShowView(address));
    }

    protected override void Close()
    {
        base.Close();
        // UIRedeemPage reopens the window only while this good is held. The address button itself
        // doesn't call Close, because the good has to outlast that trip.
        AccountModuleManager._currentMaterialinfo = null;
    }
}
