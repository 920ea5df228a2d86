namespace Qel.Brenlo;

/// <summary>One of two fields that exclude each other: a stake on one closes the other for the round.</summary>
public abstract class UISicboSideContentItem : UISicboBaseOptionContetnItem
{
    [Element] private Image m_SicboIcon = null!;
    [Element] private Text m_Title = null!;
    [Element] private Text m_Totals = null!;
    [Element] private SceneObject m_BlockImage = null!;

    /// <summary>1 or -1: how a stake on this side counts.</summary>
    private int mSign;

    /// <summary>The player's stake on the pair, with the sign of its side.</summary>
    protected abstract long BetCount { get; set; }

    private bool mIsBlock => BetCount * mSign < 0;

    public override void ShowMyAmountView(long amount)
    {
        base.ShowMyAmountView(amount);
        if (amount > 0)
            BetCount = mSign * amount;
    }

    /// <summary>Shows whether it is closed.</summary>
    public void UpdateItemState()
    {
        m_BlockImage.Active = mIsBlock;
        foreach (var part in (Graphic[])[m_SicboIcon, m_Title, m_Totals])
            part.Color = part.Color.WithAlpha(mIsBlock ? 0.3f : 1);
    }

    protected void ShowSide(int sign, string icon, string title, string totals)
    {
        mSign = sign;
        m_Title.Value = Say(title);
        m_Totals.Value = totals;
        m_SicboIcon.ShowSprite(icon);
    }

    protected override void OnItemClick()
    {
        if (!mIsBlock)
            base.OnItemClick();
    }
}
