/*
 * Writes the prize and spreads the numbers over the cells already in the row; subclasses supply
 * numbers and hits.
 */
namespace Qel.Brenlo;

/// <summary>A checked line with its hits lit, and its prize.</summary>
public abstract class UILotteryCheckResultRow : Component
{
    protected void Show(LotyNumsResult result, List<string> numbers, List<int> hits)
    {
        this.PartNamed<Text>("PrizeText").Value = Say("@lotto_dialog_prize_text") + " ";
        this.PartNamed<Text>("PrizeNumber").Value = Coins(result.prize);
        foreach (var (place, cell) in Object.Below<UIShowSelectNumber>().Index())
        {
            // Hits are places, not numbers: [0, 2] lights the first and third cells. Cells beyond
            // the numbers are hidden.
            cell.Object.Active = place < numbers.Count;
            cell.ShowHideSelImg(numbers.GetItemByIndex(place) ?? "", hits.Contains(place));
        }
    }
}
