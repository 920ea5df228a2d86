namespace Qel.Brenlo;

/// <summary>An amount that can be taken as a voucher. It shows the price at first, then what the voucher is worth.</summary>
public class UIWithdrawPremierItem : Component
{
    [Element] private SceneObject m_NormalPanel = null!;
    [Element("NormalPanel/Number")] private Text m_NumberText = null!;
    [Element] private SceneObject m_DoublePanel = null!;
    [Element("DoublePanel/Tips")] private Text m_Tips = null!;
    [Element("DoublePanel/MoneyNumber")] private Text m_MoneyNumber = null!;

    private Action<UIWithdrawPremierItem>? mClickAction;
    private int mRatio;

    public double m_Number { get; private set; }

    /// <summary>What the voucher is worth.</summary>
    public string m_DoubleNumber => QelCommon.HandleCurrencyDisplay(Worth, 2);

    private double Worth => m_Number * mRatio / 100;

    /// <summary>The ratio is the voucher's worth in percent of its price.</summary>
    public void ShowItemView(double amount, int ratio, Action<UIWithdrawPremierItem> clickAction)
    {
        m_Number = amount;
        mRatio = ratio;
        mClickAction = clickAction;
        m_NumberText.Value = "$" + Plain(amount);
        m_MoneyNumber.Value = Plain(Worth);
        m_NormalPanel.Active = true;
        m_DoublePanel.Active = false;
    }

    public void ShowDouble()
    {
        m_NormalPanel.Active = false;
        m_DoublePanel.Active = true;
    }

    public void ShowSelected(bool isSelected)
    {
        this.ShowChosen(isSelected);
        m_Tips.Value = $"${Plain(m_Number)}<color={(isSelected ? "#FFFFFF" : "#FFD200")}> x{mRatio}%</color>";
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        Object.Get<Button>()!.Clicked += () => mClickAction?.Invoke(this);
    }
}
