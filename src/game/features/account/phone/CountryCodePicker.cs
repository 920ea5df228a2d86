namespace Qel.Brenlo;

/// <summary>
/// The choice of a dialling code on the pages that ask for a phone number: a button with the chosen country, and a panel with all of
/// them. The page wires the button and the panel's close button, and calls <see cref="Show"/> and <see cref="Hide"/> with itself.
/// </summary>
public sealed class CountryCodePicker(Text m_countryName, Text m_countryCode, SceneObject m_CountryCodeContainer,
    RecyclingList m_CountryList, InputField m_phoneNumberIF)
{
    private readonly List<string> code = [];
    private SceneObject? _UICountryContentBarItem;

    /// <summary>Whether the panel covers the page.</summary>
    public bool IsOpen => m_CountryCodeContainer.Active;

    /// <summary>Asks for the countries that this part of a page shows, until they have come.</summary>
    public static void RequestCountries(SceneObject part)
    {
        if (CommonDataMgr.CountryCodeDic.Count > 0)
            return;
        var content = part.GetOrAdd<RequestedContent>();
        // They stay the same, and the player's choice stays with them.
        content.Refreshes = static () => { };
        content.Ask(CommonMuduleManager.RequestGetCountryCodes, static () => true, isQuiet: true);
    }

    /// <summary>The page shows. Without countries it asks for them.</summary>
    public void Show()
    {
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.PhoneLogin_RefreshCountryCode, HandleRefreshCountryCode);
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.ResponseGetCountrySuccess, OnResponseCountryData);
        RefreshCountryInfo();
        RequestCountries(m_countryCode.Object);
    }

    public void Hide()
    {
        EventTrigger.UnRegisterMessageHandler((int)UIEventUsage.PhoneLogin_RefreshCountryCode, HandleRefreshCountryCode);
        EventTrigger.UnRegisterMessageHandler((int)UIEventUsage.ResponseGetCountrySuccess, OnResponseCountryData);
    }

    public void ShowCountryList()
    {
        if (CommonDataMgr.CountryCodeDic.Count == 0)
        {
            Tell("@SystemBusy");
            CommonMuduleManager.RequestGetCountryCodes();
            return;
        }
        m_CountryCodeContainer.Active = true;
        code.Clear();
        code.AddRange(CommonDataMgr.CountryCodeDic.Keys);
        code.Sort(StringComparer.CurrentCulture);
        m_CountryList.Count = GetNumberOfCells;
        m_CountryList.SizeOf = GetCellViewSize;
        m_CountryList.RowFor = GetCellView;
        m_CountryList.Reload();
    }

    public void OnCloseCountryCode() => m_CountryCodeContainer.Active = false;

    /// <summary>Shows the chosen country, at first the first one. Countries may share a code; then the first of them is named.</summary>
    private void RefreshCountryInfo()
    {
        if (DeviceInfo.CountryCode.Length == 0)
            DeviceInfo.CountryCode = CommonDataMgr.mAllCountryCodes.FirstOrDefault()?.code ?? "";
        m_countryName.Value = CommonDataMgr.mAllCountryCodes.Find(static country => country.code == DeviceInfo.CountryCode)?.country ?? "";
        m_phoneNumberIF.Prefix = m_countryCode.Value = $"+{DeviceInfo.CountryCode}";
    }

    private void HandleRefreshCountryCode(int messageId)
    {
        OnCloseCountryCode();
        RefreshCountryInfo();
    }

    /// <summary>The countries have come: the first one is chosen, whatever was before.</summary>
    private void OnResponseCountryData(int messageId)
    {
        DeviceInfo.CountryCode = "";
        RefreshCountryInfo();
    }

    private int GetNumberOfCells() => code.Count;

    private float GetCellViewSize(int index) => RowTemplate()?.Rect.Size.Y ?? 0;

    private ListRow? GetCellView(int index)
    {
        if (RowTemplate() is not { } template)
            return null;
        var row = m_CountryList.Take<UICountryContentBarItem>(template);
        row.InitCountryListItem(code[index]);
        return row;
    }

    private SceneObject? RowTemplate() =>
        _UICountryContentBarItem ??= ResourcesManagerUtility
            .LoadAssetSync<SceneObject>(PathDefine.UICountryContentBarItemPath, m_CountryList, null)?.mLoadAssetInstance;
}
