/*
 * Shows one checked line with its hits against the draw and its count of matches.
 */
using Qel.Protocol.Rules;

namespace Qel.Brenlo;

/// <summary>A checked Super Lotto line.</summary>
public class UISuperLottoWinPrizeNumberInfoItem : UILotteryCheckResultRow
{
    public void SetInfo(LotyNumsResult result, List<int> draw)
    {
        var numbers = LottoDataMgr.NumbersOf(result.openCode);
        // Numbers are padded to two digits, so 7 reads 07, while the hits are worked out from the
        // plain integers.
        Show(result, numbers.ConvertAll(static number => $"{number:00}"), LotteryHits.Lotto(numbers, draw));
        this.PartNamed<Text>("MatchesText").Value = Say("@lotto_dialog_matchs_text") + " ";
        this.PartNamed<Text>("MatchesNumber").Value = $"{result.matches}";
    }
}
