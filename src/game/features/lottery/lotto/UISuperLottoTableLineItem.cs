using Qel.Protocol.Rules;

namespace Qel.Brenlo;

/// <summary>A line of six red balls and a blue one.</summary>
public class UISuperLottoTableLineItem : UILotteryLineItem
{
    protected override void ShowNumbers(SceneObject parent, List<int> numbers)
    {
        foreach (var (place, cell) in parent.MatchItems<UISuperLottoInputNumberItem>(numbers.Count).Index())
            cell.ShowSuperPickInputNumberView(numbers[place], PickInputNumberType.OnlyText, place == LotteryHits.Reds, null, true);
    }
}
