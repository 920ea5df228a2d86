/*
 * Draws a line in its table by giving each number its own cell, in the text-only style.
 */
namespace Qel.Brenlo;

/// <summary>A line of two or three digits.</summary>
public class UISuperPickTableLineItem : UILotteryLineItem
{
    protected override void ShowNumbers(SceneObject parent, List<int> numbers) => parent.ShowEach<UISuperPikeInputNumberItem, int>(
        numbers, static (cell, digit) => cell.ShowSuperPickInputNumberView(digit, PickInputNumberType.OnlyText, null, true));
}
