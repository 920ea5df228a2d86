namespace Qel.Brenlo;

/// <summary>An earlier throw on the board.</summary>
public class UISicboResultRecordItem : EnhancedScrollerCellView
{
    [Element] private Image m_resultImage1 = null!;
    [Element] private Image m_resultImage2 = null!;
    [Element] private Image m_resultImage3 = null!;
    [Element] private UISicboThrowView m_ResultContent = null!;

    /// <summary>What is no throw shows as three ones without total and marks.</summary>
    public void InitialedAndShowSicboRecordView(string record)
    {
        var dice = SicboDataMgr.GetSicboResult(record, out var kinds);
        UISicboThrowView.ShowDice(dice ?? [1, 1, 1], SpritePathDefine.SicboWhiteIconPath, m_resultImage1, m_resultImage2, m_resultImage3);
        m_ResultContent.Object.Active = dice is not null;
        if (dice is not null)
            m_ResultContent.Show(dice, kinds);
    }
}
