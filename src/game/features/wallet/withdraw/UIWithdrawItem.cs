namespace Qel.Brenlo;

/// <summary>An amount that can be sent to the player's account.</summary>
public class UIWithdrawItem : Component
{
    [Element("Number")] private Text m_NumberText = null!;
    [Element] private SceneObject m_Tips = null!;

    private Action<UIWithdrawItem>? mClickAction;

    public double m_Number { get; private set; }

    /// <summary>It is the small amount that everybody may withdraw once.</summary>
    public bool m_IsExclusive { get; private set; }

    public int m_Index { get; private set; }

    /// <summary>While there is a first amount, it takes the first button's place.</summary>
    public void ShowItemView(double amount, double firstWithdrawMoney, int index, Action<UIWithdrawItem> clickAction)
    {
        m_Index = index;
        m_IsExclusive = index == 0 && firstWithdrawMoney > 0;
        mClickAction = clickAction;
        m_Number = m_IsExclusive ? firstWithdrawMoney : amount;
        m_NumberText.Value = "$" + Plain(m_Number);
        m_Tips.Active = m_IsExclusive;
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        Object.Get<Button>()!.Clicked += () => mClickAction?.Invoke(this);
    }
}
