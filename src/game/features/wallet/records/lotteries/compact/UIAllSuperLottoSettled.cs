namespace Qel.Brenlo;

/// <summary>A line of a <see cref="UIAllSuperLottoItem"/> that has been drawn.</summary>
public class UIAllSuperLottoSettled : Component
{
    [Element("Panel/Prize")] private Text m_PrizeNumber = null!;

    /// <summary>The last number of both lists is the blue one; a number is lit when it was drawn in its own colour.</summary>
    public void InitShowView(List<string> numbers, List<string> draw, string prize)
    {
        m_PrizeNumber.Value = prize;
        foreach (var (place, (ball, number)) in Object.Below<UIShowSelectNumber>().Zip(numbers).Index())
            ball.ShowHideSelImg(number, (place == numbers.Count - 1 ? draw.TakeLast(1) : draw.SkipLast(1)).Contains(number));
    }

    protected override void OnCreated() => ElementAttribute.Bind(this);
}
