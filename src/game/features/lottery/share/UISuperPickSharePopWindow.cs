/*
 * Builds the picture of Super Pick wins. ShareInfo creates the poster; Share fills the header and
 * leaves the rows and the capture to the base.
 */
namespace Qel.Brenlo;

/// <summary>The picture of wins in Super Pick.</summary>
public class UISuperPickSharePopWindow : UILotteryPoster
{
    [Element] private SceneObject m_NumberPanel = null!;
    [Element] private Text m_WinningNumber = null!;

    /// <summary>The callback gets the file, if one was written.</summary>
    public static void ShareInfo(MatchAwards wins, Action<string> callback) =>
        Create<UISuperPickSharePopWindow>(PathDefine.UISuperPickSharePopWindowPath)?.Share(wins, callback);

    private void Share(MatchAwards wins, Action<string> callback)
    {
        // Parsed once, because the header and the hits of each row both need it.
        var draw = SuperPickDataMgr.NumbersOf(wins.pickOpenCode);
        m_Title1.Value = WonLine(wins.pickBonus);
        m_WinningNumber.Value = $"{Say("@super_lotto_win_num")}- {QelCommon.DataTimeFormat_DDMMYYYY(wins.pickOpenTime)}";
        m_NumberPanel.ShowDrawnBalls(draw);
        // Capture comes last, as it takes the picture; two shown wins give a height of 600.
        Capture<UISuperPickSharerResultItem, LotyProOrderModel>(460, wins.pickAwards,
            (row, award) => row.ShowPickShareView(draw, award.openCode, award.bonus), callback);
    }
}
