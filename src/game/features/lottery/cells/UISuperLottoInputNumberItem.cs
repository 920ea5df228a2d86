namespace Qel.Brenlo;

/// <summary>A red or blue ball of a Super Lotto line.</summary>
public class UISuperLottoInputNumberItem : UILotteryInputCell
{
    /// <summary>Turns the golden ball red.</summary>
    private static readonly Color S_Red = new(1, 0.3f, 0.9f);

    private bool mIsBlue;

    protected override (string Sprite, Color Tint, Color Ink) Lit => mIsBlue
        ? (SpritePathDefine.SuperBallNumberBlueSpritePath, Color.White, Color.White)
        : (SpritePathDefine.SuperBallNumberGoldenSpritePath, S_Red, Color.White);

    public void ShowSuperPickInputNumberView(int number, PickInputNumberType type, bool isBlue, Action<UILotteryInputCell>? onClick,
        bool isSelected)
    {
        mIsBlue = isBlue;
        ShowSuperPickInputNumberView(number, type, onClick, isSelected);
    }
}
