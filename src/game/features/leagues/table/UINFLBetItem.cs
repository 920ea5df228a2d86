namespace Qel.Brenlo;

/// <summary>The button of one stake, in the shape of its chip.</summary>
public class UINFLBetItem : Component
{
    [Element("SelectIcon")] private SceneObject m_goSelectIcon = null!;
    [Element("BettingAmount")] private Text m_txtBettingAmount = null!;

    private Action<UINFLBetItem, int>? m_ClickCallback;

    /// <summary>Its stake in coins.</summary>
    public int mBettingAmount { get; private set; }

    /// <summary>Its place in the row, from 0.</summary>
    public int mBetLevel { get; private set; }

    /// <summary>The chip with the ring of the chosen one, for the tutorial.</summary>
    public LayoutRect GuideTarget => m_goSelectIcon.Rect;

    /// <summary>Dresses a chip in the colour of its level, which counts from 1, and writes its amount on it.</summary>
    public static void ShowChip(Image chip, Text label, int level, int amount)
    {
        chip.ShowSprite(SpritePathDefine.VirtualCupSaibao_button_XPath, level);
        label.Value = QelCommon.HandleMoneyFormat(amount, true);
    }

    /// <summary>Shows a stake; a tap hands it to the callback.</summary>
    public void InitialedAndShowVirtualCupBettingView(int bettingAmount, int index, Action<UINFLBetItem, int> callback, int selectBetAmount)
    {
        mBettingAmount = bettingAmount;
        mBetLevel = index;
        m_ClickCallback = callback;
        ShowChip(Object.Get<Image>()!, m_txtBettingAmount, index + 1, bettingAmount);
        UpdateSelectedState(selectBetAmount);
    }

    /// <summary>Wears the mark if this is the chosen stake.</summary>
    public void UpdateSelectedState(int selectBetAmount) => m_goSelectIcon.Active = selectBetAmount == mBettingAmount;

    protected virtual void OnBetClick() => m_ClickCallback?.Invoke(this, mBettingAmount);

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        Object.Get<Button>()!.Clicked += OnBetClick;
    }
}
