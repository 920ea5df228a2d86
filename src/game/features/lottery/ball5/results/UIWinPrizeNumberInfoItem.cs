/*
 * Splits a checked line's code into its numbers and shows them with the hits that
 * LotteryHits.Ball5 finds against the draw.
 */
using Qel.Protocol.Rules;

namespace Qel.Brenlo;

/// <summary>A checked Super 5 Ball line.</summary>
public class UIWinPrizeNumberInfoItem : UILotteryCheckResultRow
{
    public void SetInfo(LotyNumsResult result, List<int> draw)
    {
        SuperPickDataMgr.GetSupePickCodeTypeAndNumber(result.openCode, out _, out var numbers);
        Show(result, numbers.ConvertAll(static number => $"{number}"), LotteryHits.Ball5(numbers, draw));
    }
}
