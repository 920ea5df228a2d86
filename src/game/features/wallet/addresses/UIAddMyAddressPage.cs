/*
 * Collects one address and has AccountModuleManager add it, or change it under its id when
 * m_AddressInfo holds one. OnBeforeVisible empties the form for a new address, and SetInfoView
 * then fills it for an old one, so it has to come after that reset. The rows of the two pickers
 * send the chosen text as a message, and the listeners here write it into the form. Answers to
 * saving and deleting lead back to the page before. On leaving, the address goes into the back
 * history, from which OnBackPageProcessCallback fills the form again.
 */
namespace Qel.Brenlo;

/// <summary>The form for a new address, or for changing and deleting one.</summary>
public class UIAddMyAddressPage : UIBaseChangePage
{
    private const string S_AddressParameter = "address";

    [Element] private Button m_BackBtn = null!;
    [Element] private InputField m_NameInputField = null!;
    [Element] private Text m_CountryCodeText = null!;
    [Element] private InputField m_PhoneInputField = null!;
    [Element] private Text m_CountryText = null!;
    [Element] private Text m_CityText = null!;
    [Element] private InputField m_AreaInputField = null!;
    [Element] private Button m_SetDefaultBtn = null!;
    [Element] private SceneObject m_SelectIcon = null!;
    [Element] private Button m_SaveBtn = null!;
    [Element] private Button m_DeleteBtn = null!;
    [Element] private RecyclingList m_CountryMenu = null!;
    [Element] private RecyclingList m_CityMenu = null!;
    [Element] private Button m_CountryBtn = null!;
    [Element] private Button m_CityBtn = null!;
    [Element] private Button m_CountryMenuBtn = null!;
    [Element] private Button m_CityMenuBtn = null!;

    /// <summary>
    /// Null while a new address is being entered; otherwise the address being edited, whose id goes
    /// along with a save or a delete.
    /// </summary>
    private AddressInfo? m_AddressInfo;
    private List<string> m_Countries = [];
    private List<string> m_Citys = [];

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    /// <summary>
    /// The layer of the open picker, or null while both are closed.
    /// </summary>
    protected override Button? mOpenPanelCross => new[] { m_CountryMenuBtn, m_CityMenuBtn }.FirstOrDefault(static layer => layer.IsActive);

    private bool isDafault { get => m_SelectIcon.Active; set => m_SelectIcon.Active = value; }

    /// <summary>Makes it the form of this address.</summary>
    public void SetInfoView(AddressInfo? address)
    {
        // Null leaves the form as the reset made it, ready for a new address.
        if (address is null)
            return;
        m_AddressInfo = address;
        m_DeleteBtn.Object.Active = true;
        // The country comes before the city and the code, because ShowCountry sets all three;
        // called later, it would put the country's first city and its own code over the saved
        // ones.
        ShowCountry(address.country ?? "");
        m_NameInputField.Value = address.name ?? "";
        m_CityText.Value = address.city ?? "";
        m_AreaInputField.Value = address.area ?? "";
        // Cut at the first hyphen only: "1-555-0100" gives the code "1" and the number "555-0100".
        // Without a hyphen the whole text is the number, and the code that ShowCountry has set
        // stays.
        var mobile = (address.mobile ?? "").Split('-', 2);
        m_PhoneInputField.Value = mobile[^1];
        if (mobile is [var code, _])
            m_CountryCodeText.Value = code;
        isDafault = address.isDefault == 1;
    }

    protected override void GetUIComponentReference()
    {
        // The lists are given as functions because m_Countries and m_Citys are replaced rather
        // than changed in place. The mark of the chosen row comes from comparing it with the text
        // in the form as the row is drawn.
        m_CountryMenu.Show<UICountryCityItem, string>(() => m_Countries,
            (row, country) => row.SetContent(country, CountryCityType.Country, country == m_CountryText.Value));
        m_CityMenu.Show<UICountryCityItem, string>(() => m_Citys,
            (row, city) => row.SetContent(city, CountryCityType.City, city == m_CityText.Value));
    }

    protected override void RegisterButtonEvent()
    {
        m_BackBtn.Clicked += OnBackMenuClickBackPage;
        m_SetDefaultBtn.Clicked += () => isDafault = !isDafault;
        m_SaveBtn.Clicked += OnSaveClick;
        m_DeleteBtn.Clicked += () => AccountModuleManager.RequestDeleteAddress($"{m_AddressInfo?.id}");
        m_CountryBtn.Clicked += () => OpenPicker(m_CountryMenuBtn, m_CountryMenu);
        m_CityBtn.Clicked += () => OpenPicker(m_CityMenuBtn, m_CityMenu);
        m_CountryMenuBtn.Clicked += ClosePickers;
        m_CityMenuBtn.Clicked += ClosePickers;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen(UIEventUsage.ResponseDeleteAddress, _ => OnBackMenuClickBackPage());
        Listen(UIEventUsage.ResponseSerAddress, _ => OnBackMenuClickBackPage());
        ListenToLateOrders(OnBackMenuClickBackPage, RequestPaths.GetSetAddressUrl);
        Listen<string>(UIEventUsage.ResponseSetCountry, (_, country) =>
        {
            ClosePickers();
            // Goes through ShowCountry so that the dialling code and the list of cities change
            // together with the country.
            ShowCountry(country);
        });
        Listen<string>(UIEventUsage.ResponseSetCity, (_, city) =>
        {
            ClosePickers();
            m_CityText.Value = city;
        });
        // Countries that come late must not move an address that is being edited.
        Listen(UIEventUsage.ResponseGetCountrySuccess, _ =>
        {
            if (m_AddressInfo is null)
                ShowFirstCountry();
            // Done for a new and an edited address alike, so that a picker opened before the
            // answer gets its rows.
            FillPickers();
        });
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        CountryCodePicker.RequestCountries(m_CountryText.Object);
        m_AddressInfo = null;
        m_DeleteBtn.Object.Active = false;
        // A new address starts as the default one; SetInfoView puts the saved choice of an edited
        // address in its place.
        isDafault = true;
        ClosePickers();
        m_NameInputField.Value = m_PhoneInputField.Value = m_AreaInputField.Value = "";
        ShowFirstCountry();
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UIAddMyAddressPage, false);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        m_NameInputField.Focus();
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Only the address itself is kept for the way back; the fields are filled from it again.
        AddBackPageParameters(S_AddressParameter, m_AddressInfo);
        RegisterBackPageProcess();
    }

    protected override void OnBackPageProcessCallback(UIBaseChangePage uIBaseChange, Dictionary<string, object?> parameters)
    {
        // A missing entry becomes null here, which SetInfoView passes over, so the form stays one
        // for a new address.
        if (uIBaseChange is UIAddMyAddressPage form)
            form.SetInfoView(parameters.GetValueOrDefault(S_AddressParameter) as AddressInfo);
        base.OnBackPageProcessCallback(uIBaseChange, parameters);
    }

    protected override void OnBackMenuClickBackPage() => UIPageManager.BackPage();

    /// <summary>
    /// While no country is known the name is the empty text, and the code then falls back to the
    /// empty text too.
    /// </summary>
    private void ShowFirstCountry() => ShowCountry(CommonDataMgr.CountryCodeDic.Keys.FirstOrDefault(""));

    private void ShowCountry(string country)
    {
        m_CountryText.Value = country;
        m_CountryCodeText.Value = CommonDataMgr.CountryCodeDic.GetValueOrDefault(country, "");
        // What GetCountries returns for a country is used as its cities; null counts as an empty
        // list.
        m_Citys = LanguageController.GetCountries(country) ?? [];
        // The first city is chosen. With no cities the text already shown stays, since it is
        // passed as the fallback.
        m_CityText.Value = m_Citys.FirstOrDefault(m_CityText.Value);
    }

    /// <summary>
    /// Shows what is known at once and asks for the countries if there are none. The count is read
    /// after FillPickers because that is what copies them into m_Countries; the answer arrives as
    /// ResponseGetCountrySuccess and fills the open picker.
    /// </summary>
    private void OpenPicker(Button layer, RecyclingList list)
    {
        layer.Object.Active = true;
        FillPickers();
        if (m_Countries.Count == 0)
            list.Object.FillFrom(CommonMuduleManager.RequestGetCountryCodes);
    }

    private void FillPickers()
    {
        // Takes the countries anew from the shared dictionary. The cities were set by ShowCountry
        // and only need the reload to be drawn.
        m_Countries = [.. CommonDataMgr.CountryCodeDic.Keys];
        m_CountryMenu.Reload();
        m_CityMenu.Reload();
    }

    private void ClosePickers() => m_CountryMenuBtn.Object.Active = m_CityMenuBtn.Object.Active = false;

    private void OnSaveClick()
    {
        var name = m_NameInputField.Value;
        var phone = m_PhoneInputField.Value;
        var area = m_AreaInputField.Value;
        // Joined with the hyphen at which SetInfoView splits it again: code "1" and number
        // "5550100" become "1-5550100".
        var mobile = $"{m_CountryCodeText.Value}-{phone}";
        var defaults = isDafault ? "1" : "0";
        // The checks run from the top of the form down and stop at the first empty field, so one
        // message is shown at a time and nothing is sent until name, phone and area are filled.
        if (name.Length == 0)
            Tell("@AddAddressNameEmpty", m_NameInputField);
        else if (phone.Length == 0)
            Tell("@AddAddressPhoneCodeEmpty", m_PhoneInputField);
        else if (area.Length == 0)
            Tell("@AddAddressEmpty", m_AreaInputField);
        else if (m_AddressInfo is { } edited)
            AccountModuleManager.RequestSetAddress($"{edited.id}", name, mobile, m_CountryText.Value, m_CityText.Value, area, defaults);
        else
            AccountModuleManager.RequestSetAddress(name, mobile, m_CountryText.Value, m_CityText.Value, area, defaults);
    }
}
