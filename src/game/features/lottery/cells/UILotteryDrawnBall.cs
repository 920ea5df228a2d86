namespace Qel.Brenlo;

/// <summary>A ball that was drawn. It is red as its template has it, until it is made blue.</summary>
public abstract class UILotteryDrawnBall : Component
{
    protected void Show(int number, bool isBlue)
    {
        var text = this.PartNamed<Text>("NumberText");
        text.Value = $"{number}";
        if (isBlue)
            text.Color = ColorExpand.ColorFromRGB(0x3863FF);
        this.ShowSprite(isBlue ? SpritePathDefine.SuperBallNumberWinBlueSpritePath : SpritePathDefine.SuperBallNumberWinSpritePath);
    }
}
