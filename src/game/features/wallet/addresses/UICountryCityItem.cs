namespace Qel.Brenlo;

/// <summary>A country or a city to pick.</summary>
public class UICountryCityItem : EnhancedScrollerCellView
{
    [Element] private Text m_Content = null!;
    [Element] private Button m_SureBtn = null!;
    [Element] private SceneObject m_SelectGo = null!;

    private CountryCityType type;

    public void SetContent(string content, CountryCityType kind, bool isChosen) => (m_Content.Value, type, m_SelectGo.Active) = (content, kind, isChosen);

    protected override void OnCreated()
    {
        base.OnCreated();
        m_SureBtn.Clicked += () => EventTrigger.TriggerMessage((int)(type == CountryCityType.Country ? UIEventUsage.ResponseSetCountry : UIEventUsage.ResponseSetCity), m_Content.Value);
    }
}
