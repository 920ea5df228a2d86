namespace Qel.Brenlo;

/// <summary>A line of a <see cref="UIAllSuperLottoItem"/> that waits for its draw.</summary>
public class UIAllSuperLottoUnsettled : Component
{
    public void InitShowView(List<string> numbers)
    {
        foreach (var (text, number) in Object.Below<Text>().Zip(numbers))
            text.Value = number;
    }
}
