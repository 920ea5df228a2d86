namespace Qel.Brenlo;

/// <summary>Opens and closes the bets of the American football league.</summary>
public class UINFLStatusTipWidget() : UIPlayoffStatusTip(2)
{
    /// <summary>The tip shows only at the start of the first two rounds.</summary>
    public void ShowNFLStatusTips(string? tips, NFLStatusTip status) =>
        ShowStatus(status == NFLStatusTip.SuperBowl ? SpritePathDefine.NFLSuperBowlSpritePath : SpritePathDefine.NFLGameStartsSpritePath,
            tips, status == NFLStatusTip.GameStarts, status == NFLStatusTip.BetEnd);
}
