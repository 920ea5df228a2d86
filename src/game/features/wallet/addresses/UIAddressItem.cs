/*
 * Shows one address in the list and turns its taps into editing or choosing, reading the current
 * info at the moment of the tap because InitView can give the row another address.
 */
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>One address of the list.</summary>
public class UIAddressItem : EnhancedScrollerCellView
{
    [Element] private Text m_NameText = null!;
    [Element] private Text m_PhoneCode = null!;
    [Element] private Text m_AddressInfo = null!;
    [Element] private SceneObject m_DefalutGo = null!;
    [Element] private Button m_EditBtn = null!;
    [Element] private Button m_SureBtn = null!;

    private AddressInfo info = new();

    public void InitView(AddressInfo address)
    {
        info = address;
        m_NameText.Value = QelCommon.TruncationText(m_NameText, address.name ?? "");
        m_PhoneCode.Value = address.mobile ?? "";
        m_AddressInfo.ShowFitting($"{address.area},{address.city},{address.country}");
        m_DefalutGo.Active = address.isDefault == 1;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_EditBtn.Clicked += OnEditClick;
        m_SureBtn.Clicked += OnSureClick;
    }

    private void OnEditClick()
    {
        // Held in a local because the action may run after a delay, when the row could already
        // show another address.
        var address = info;
        AfterDraw(AdvertHomeLocation.MyAddressEdit,
            () => UIPageManager.OpenChangePage<UIAddMyAddressPage>()?.SetInfoView(address));
    }

    private void OnSureClick()
    {
        // Without the flag no one is waiting for an address, so a tap on the row does the same as
        // the edit button.
        if (!AccountModuleManager._isMaterialPopEntry)
        {
            OnEditClick();
            return;
        }
        // Stored before the message goes out, so that its listeners, such as UIAddressPage,
        // already find the choice.
        AccountModuleManager._currentAddressInfo = info;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseSelectAddress);
    }
}
