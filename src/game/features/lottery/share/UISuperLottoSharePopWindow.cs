/*
 * Builds the picture of Super Lotto wins. ShareInfo creates the poster; Share fills the header,
 * then calls the base's Capture, which adds the rows and takes the picture, so the header must be
 * complete by then.
 */
namespace Qel.Brenlo;

/// <summary>The picture of wins in Super Lotto.</summary>
public class UISuperLottoSharePopWindow : UILotteryPoster
{
    private const int TopPrize = 5000000;

    [Element] private SceneObject m_NumberPanel = null!;
    [Element] private Text m_WinningNumber = null!;

    /// <summary>The callback gets the file, if one was written.</summary>
    public static void ShareInfo(MatchAwards wins, Action<string> callback) =>
        Create<UISuperLottoSharePopWindow>(PathDefine.UISuperLottoSharePopWindowPath)?.Share(wins, callback);

    private void Share(MatchAwards wins, Action<string> callback)
    {
        // The amount is the fixed TopPrize, not the sum won.
        m_Title1.Value = $"{Say("@lotto_dialog_win_share_title")} {QelCommon.ConverDoubleToIntN0(TopPrize)}";
        m_WinningNumber.Value = $"{Say("@super_lotto_win_num")}-{QelCommon.DataTimeFormat_DDMMYYYY(wins.lottoOpenTime)}";
        m_NumberPanel.ShowDrawnBalls(LottoDataMgr.NumbersOf(wins.lottoOpenCode), isLastBlue: true);
        // The height without rows is 460; three shown wins make it 460 + 3 * 70 = 670.
        Capture<UISuperPickSharerResultItem, LotyProOrderModel>(460, wins.lottoAwards,
            (row, award) => row.ShowLottoShareView(wins.lottoOpenCode, award.openCode, award.bonus), callback);
    }
}
