using Corvane;
using Engine;

namespace Qel.Brenlo;

/// <summary>A country to choose, with its dialling code.</summary>
public class UICountryContentBarItem : ListRow
{
    private Text m_Country = null!;
    private Text m_CountrtCode = null!;
    private Button m_chooseBtn = null!;
    private string code = "";

    public void InitCountryListItem(string country)
    {
        code = CommonDataMgr.GetCountryCode(country);
        (m_Country.Value, m_CountrtCode.Value) = (country, $"+{code}");
    }

    protected override void OnCreated()
    {
        m_Country = Object.FindBelow("Country")!.Get<Text>()!;
        m_CountrtCode = Object.FindBelow("CountryCode")!.Get<Text>()!;
        m_chooseBtn = Object.FindBelow("chooseBtn")!.Get<Button>()!;
        m_chooseBtn.Clicked += OnChooseButtonClick;
    }

    private void OnChooseButtonClick()
    {
        DeviceInfo.CountryCode = code;
        EventTrigger.TriggerMessage((int)UIEventUsage.PhoneLogin_RefreshCountryCode);
    }
}
