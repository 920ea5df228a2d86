namespace Qel.Brenlo;

/// <summary>The button below the first lines of a <see cref="UIAllSuperLottoItem"/>, which gives way to the others.</summary>
public class UILottoNumberPanelViewMore : Component
{
    [Element] private Button m_MoreBtn = null!;

    private Action? m_MoreCallBack;

    public void InitEvent(Action more) => m_MoreCallBack = more;

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        m_MoreBtn.Clicked += () =>
        {
            Object.Active = false;
            m_MoreCallBack?.Invoke();
        };
    }
}
