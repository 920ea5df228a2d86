namespace Qel.Brenlo;

/// <summary>A Super Lotto number in the records.</summary>
public class UISuperLottoShowNumberItem : UILotteryDrawnBall
{
    public void ShowItemView(int number, bool isBlue) => Show(number, isBlue);
}
