/*
 * Shows one name in a picker and, when tapped, sends it as a message for UIAddMyAddressPage to
 * take in.
 */
namespace Qel.Brenlo;

/// <summary>A country or a city to pick.</summary>
public class UICountryCityItem : EnhancedScrollerCellView
{
    [Element] private Text m_Content = null!;
    [Element] private Button m_SureBtn = null!;
    [Element] private SceneObject m_SelectGo = null!;

    private CountryCityType type;

    public void SetContent(string content, CountryCityType kind, bool isChosen)
    {
        m_Content.Value = content;
        type = kind;
        m_SelectGo.Active = isChosen;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_SureBtn.Clicked += () =>
        {
            // Type and text are read at the tap, not when the handler is added, so a row refilled
            // by SetContent sends its latest content to the right picker's listener.
            var message = type == CountryCityType.Country ? UIEventUsage.ResponseSetCountry : UIEventUsage.ResponseSetCity;
            EventTrigger.TriggerMessage((int)message, m_Content.Value);
        };
    }
}
