/*
 * Lists the addresses held in AccountDataMgr and leads to the form for adding one. What is known
 * is drawn as the page appears, then the list is asked for and the answer draws it again. There
 * are two ways out: the back button drops the choice, while ResponseSelectAddress from a row keeps
 * it. Both end in Close, which goes back and then runs the callback of whoever opened the page.
 */
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>Where parcels can be sent. While a prize or a good waits for an address, a tap chooses one; otherwise it edits it.</summary>
public class UIAddressPage : UIBaseChangePage
{
    [Element] private Button m_BackBtn = null!;
    [Element] private Text m_Title = null!;
    [Element] private RecyclingList m_CoinLoopVerticalScrollRect = null!;
    [Element] private Button m_NewAddressBtn = null!;
    [Element] private SceneObject m_NewAddressPanel = null!;
    [Element] private SceneObject m_NoData = null!;
    [Element] private Button m_AddAddressBtn = null!;

    /// <summary>Runs when the page closes.</summary>
    public Action? mCloseAddressPageCallback { get; set; }

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    /// <summary>
    /// Steers both the panel with the button for a new address and the check that goes along with
    /// the request.
    /// </summary>
    private static bool IsAnyKnown => AccountDataMgr.addressInfoList.Count > 0;

    protected override void GetUIComponentReference() =>
        m_CoinLoopVerticalScrollRect.Show<UIAddressItem, AddressInfo>(
            static () => AccountDataMgr.addressInfoList, static (row, address) => row.InitView(address));

    protected override void RegisterButtonEvent()
    {
        m_BackBtn.Clicked += OnBackMenuClickBackPage;
        m_NewAddressBtn.ClickedAfterDraw(AdvertHomeLocation.MyAddressAdd, APPFunctionJumpManager.S_Instance.EntryAddAddress);
        m_AddAddressBtn.ClickedAfterDraw(AdvertHomeLocation.MyAddressAdd, APPFunctionJumpManager.S_Instance.EntryAddAddress);
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        UIHeadInforPopup.HideUIHeadInforPopup();
        // The same flag decides in UIAddressItem what a tap on a row does, so the title and the
        // taps agree.
        m_Title.Value = Say(AccountModuleManager._isMaterialPopEntry ? "@Address_Choose" : "@Address_Title");
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        // Closes without clearing _currentAddressInfo, which the row has just set for the page
        // behind.
        Listen(UIEventUsage.ResponseSelectAddress, _ => Close());
        Listen<List<AddressInfo>>(UIEventUsage.ResponseGetAddress, (_, addresses) =>
        {
            // An empty answer is what brings up the sign for no data; until then OnAfterVisible
            // keeps it hidden, as an empty list may just not have arrived.
            m_NoData.Active = addresses.Count == 0;
            ShowKnown();
        });
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        m_NoData.Active = false;
        ShowKnown();
        m_CoinLoopVerticalScrollRect.Object.FillFrom(AccountModuleManager.RequestGetAddress, static () => IsAnyKnown);
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UIAddressPage, false);
    }

    /// <summary>The choice is dropped first, since the page behind reads it as it shows.</summary>
    protected override void OnBackMenuClickBackPage() => AfterDraw(AdvertHomeLocation.MyAddressBack, () =>
    {
        AccountModuleManager._currentAddressInfo = null;
        Close();
    });

    private void ShowKnown()
    {
        m_NewAddressPanel.Active = IsAnyKnown;
        // Keeps the position so that an answer arriving while the player scrolls doesn't throw the
        // list back to its top.
        m_CoinLoopVerticalScrollRect.Reload(keepPosition: true);
    }

    private void Close()
    {
        // The page is left before the callback runs. The callback is then cleared so that it
        // serves one closing; whoever opens the page again has to set it again.
        UIPageManager.BackPage();
        mCloseAddressPageCallback?.Invoke();
        mCloseAddressPageCallback = null;
    }
}
