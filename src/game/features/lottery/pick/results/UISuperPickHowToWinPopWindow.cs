namespace Qel.Brenlo;

/// <summary>The prize of each play type of Super Pick.</summary>
public class UISuperPickHowToWinPopWindow : UILotteryRulesPopWindow
{
    [Element] private Text m_StraightPrizeText = null!;
    [Element] private Text m_WayBox3PrizeText = null!;
    [Element] private Text m_WayBox6PrizeText = null!;

    /// <summary>Opens it, unless there are no prizes to show.</summary>
    public static void Open(List<LotteryConfigModel> rules)
    {
        if (rules.Count > 0)
            UIPageManager.ShowPopWindow<UISuperPickHowToWinPopWindow>()?.ShowPickHowToWin(rules);
    }

    public void ShowPickHowToWin(List<LotteryConfigModel> rules)
    {
        foreach (var (index, text) in new[] { m_StraightPrizeText, m_WayBox3PrizeText, m_WayBox6PrizeText }.Index())
            text.Value = $"{rules.GetItemByIndex(index)?.itemNum:D}";
    }
}
