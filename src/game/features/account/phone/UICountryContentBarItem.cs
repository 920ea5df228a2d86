/*
 * A row of the country list that shows a name and its code, and on a click stores the code and
 * announces the choice by message.
 */
namespace Qel.Brenlo;

/// <summary>A country to choose, with its dialling code.</summary>
public class UICountryContentBarItem : ListRow
{
    [Element] private Text m_Country = null!;
    [Element("CountryCode")] private Text m_CountrtCode = null!;
    [Element] private Button m_chooseBtn = null!;

    private string code = "";

    public void InitCountryListItem(string country)
    {
        // Kept for the click, and overwritten each time the row is given another country.
        code = CommonDataMgr.GetCountryCode(country);
        m_Country.Value = country;
        m_CountrtCode.Value = $"+{code}";
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        m_chooseBtn.Clicked += OnChooseButtonClick;
    }

    private void OnChooseButtonClick()
    {
        // Set before the message, because the handler in CountryCodePicker reads the choice from
        // here.
        DeviceInfo.CountryCode = code;
        EventTrigger.TriggerMessage((int)UIEventUsage.PhoneLogin_RefreshCountryCode);
    }
}
