/*
 * Builds the picture of Super 5 Ball wins. ShareInfo creates the poster; Share writes the draw's
 * balls, time and issue, then has the base add the rows and capture it. It sets no title.
 */
namespace Qel.Brenlo;

/// <summary>The picture of wins in Super 5 Ball.</summary>
public class UISuperWinPrizePopWindow : UILotteryPoster
{
    [Element] private SceneObject m_NumberPanel = null!;
    [Element] private Text m_WinningNumberTime = null!;
    [Element] private Text m_DrawNumber = null!;

    /// <summary>The callback gets the file, if one was written.</summary>
    public static void ShareInfo(MatchAwards wins, Action<string> callback) =>
        Create<UISuperWinPrizePopWindow>(PathDefine.UISuperWinPrizePopWindowPath)?.Share(wins, callback);

    private void Share(MatchAwards wins, Action<string> callback)
    {
        m_NumberPanel.WriteDraw(wins.ball5OpenCode);
        m_WinningNumberTime.Value = $" {LotteryTimes.DrawTime(wins.ball5OpenTime)}";
        m_DrawNumber.Value = $" {wins.ball5Issue}";
        // Each row takes what it shows from its award alone, so the draw is not passed along.
        Capture<UISupperWomPrizeItem, LotyProOrderModel>(460, wins.ball5Awards, static (row, award) => row.InitShowView(award), callback);
    }
}
