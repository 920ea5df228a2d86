namespace Qel.Brenlo;

/// <summary>The chip of one bet on a league's card.</summary>
public class UINFLBetShowCoin : Component
{
    [Element("Text")] private Text m_txtText = null!;

    /// <summary>Looks like the button of its stake; the index counts from 1.</summary>
    public void ShowItemView(int uiIndex, int amount) => UINFLBetItem.ShowChip(Object.Get<Image>()!, m_txtText, uiIndex, amount);

    protected override void OnCreated() => ElementAttribute.Bind(this);
}
