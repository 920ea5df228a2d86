namespace Qel.Brenlo;

/// <summary>A line of a Super Lotto order: plain balls while it waits, afterwards its hits and its prize.</summary>
public class UIAllSuperLottoRecordLineItem : Component
{
    [Element("NumberParent")] private SceneObject m_rtfNumberParent = null!;
    [Element("PrizeText")] private Text m_txtPrizeText = null!;

    public void ShowItemView(LotyProOrderViewModel line, string? openCode)
    {
        m_txtPrizeText.Value = string.IsNullOrEmpty(openCode) ? "" : Coins(line.bonus);
        if (!string.IsNullOrEmpty(openCode))
        {
            m_rtfNumberParent.ShowLottoHits(line.betCode, openCode);
            return;
        }
        var numbers = LottoDataMgr.NumbersOf(line.betCode);
        foreach (var (place, ball) in m_rtfNumberParent.MatchItems<UISuperLottoShowNumberItem>(numbers.Count).Index())
            ball.ShowItemView(numbers[place], place == numbers.Count - 1);
    }

    protected override void OnCreated() => ElementAttribute.Bind(this);
}
