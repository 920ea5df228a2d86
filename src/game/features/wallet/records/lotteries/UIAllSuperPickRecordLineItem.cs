namespace Qel.Brenlo;

/// <summary>A line of a Super Pick order. A digit is lit when it was drawn, in whichever place.</summary>
public class UIAllSuperPickRecordLineItem : Component
{
    [Element("NumberParent")] private SceneObject m_rtfNumberParent = null!;
    [Element("PrizeText")] private Text m_txtPrizeText = null!;

    public void ShowItemView(LotyProOrderViewModel line, List<int> draw)
    {
        SuperPickDataMgr.GetSupePickCodeTypeAndNumber(line.betCode, out _, out var digits);
        m_rtfNumberParent.ShowEach<UISuperPikeInputNumberItem, int>(digits, (cell, digit) =>
            cell.ShowSuperPickInputNumberView(digit, PickInputNumberType.OnlyText, null, draw.Contains(digit)));
        m_txtPrizeText.Value = draw.Count == 0 ? "" : Coins(line.bonus);
    }

    protected override void OnCreated() => ElementAttribute.Bind(this);
}
