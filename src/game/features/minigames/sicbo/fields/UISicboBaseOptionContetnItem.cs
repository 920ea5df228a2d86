using Qel.Protocol.Rules;

namespace Qel.Brenlo;

/// <summary>A field of the felt: what it pays, the stakes on it, and its light when it has won.</summary>
public abstract class UISicboBaseOptionContetnItem : Component
{
    [Element("selectedBG1")] private SceneObject m_goSelectedBG1 = null!;
    [Element("selectedBG2")] private SceneObject m_goSelectedBG2 = null!;
    [Element("selfAmount")] private SceneObject m_goSelfAmount = null!;
    [Element("selfAmountText")] private Text m_gradientSelfAmountText = null!;
    [Element("totalAmount")] private SceneObject m_goTotalAmount = null!;
    [Element("totalAmountText")] private Text m_txtTotalAmountText = null!;
    [Element("targetTransform")] private LayoutRect m_rtfTargetTransform = null!;
    [Element] private Text m_Pays = null!;

    private Action<SicboOptionModel>? mClickCallback;

    /// <summary>Its record in the round; without one it takes no bets.</summary>
    public SicboOptionModel? mCurOptionModel { get; private set; }

    /// <summary>Whether it has won the throw that is shown.</summary>
    public bool mIsResultSelect => m_goSelectedBG2.Active;

    /// <summary>Makes it a field of <see cref="SicboRules"/>; the index is its place among those of its kind.</summary>
    public void InitialedItem(int field, int index, Action<SicboOptionModel> clickCallback)
    {
        m_Pays.Value = $"×{SicboRules.Pays[field]}";
        mClickCallback = clickCallback;
        ShowIcon(index);
    }

    /// <summary>Shows the stakes of a round that is still to be won.</summary>
    public void InitialedAndShowSicboOptionItemView(SicboOptionModel? optionModel)
    {
        mCurOptionModel = optionModel;
        m_goSelectedBG2.Active = false;
        ShowMyAmountView(optionModel?.myAmount ?? 0);
        ShowTotalAmountView(optionModel?.amount ?? 0);
    }

    /// <summary>The player's own coins on it.</summary>
    public virtual void ShowMyAmountView(long amount)
    {
        m_goSelfAmount.Active = amount > 0;
        m_goSelectedBG1.Active = amount > 0;
        m_gradientSelfAmountText.Value = $"{amount}";
    }

    /// <summary>The coins of all players on it.</summary>
    public void ShowTotalAmountView(long amount)
    {
        m_goTotalAmount.Active = amount > 0;
        m_txtTotalAmountText.Value = $"{amount}";
    }

    /// <summary>The stakes after a bet of the player's.</summary>
    public void ShowSicboBetView(ResponseSicboBetModel bet)
    {
        ShowMyAmountView(bet.betSum);
        ShowTotalAmountView(bet.optionAmount);
    }

    /// <summary>Lights it up as a winner.</summary>
    public void ShowSicboResultView() => m_goSelectedBG2.Active = true;

    /// <summary>Where its chips lie.</summary>
    public LayoutRect GetSicboBetCoinPoint() => m_rtfTargetTransform;

    protected virtual void ShowIcon(int index) { }

    protected virtual void OnItemClick()
    {
        if (mCurOptionModel is { } option)
            mClickCallback?.Invoke(option);
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        Object.Get<Button>()!.Clicked += OnItemClick;
    }
}
