namespace Qel.Brenlo;

/// <summary>Opens and closes the bets of the baseball league.</summary>
public class UIMLBStatusTipWidget() : UIPlayoffStatusTip(1.5f)
{
    [Element] private SceneObject m_MLBLogo = null!;

    /// <summary>The tip and the league's sign show only at the start of an issue.</summary>
    public void ShowNFLStatusTips(string? tips, MLBStatusTip status)
    {
        m_MLBLogo.Active = status == MLBStatusTip.GameStarts;
        ShowStatus(status switch
        {
            MLBStatusTip.GameStarts => SpritePathDefine.MLBGameStartsSpritePath,
            MLBStatusTip.Championship => SpritePathDefine.MLBChampionshipSpritePath,
            MLBStatusTip.WorldSeries => SpritePathDefine.MLBWorldSeriesSpritePath,
            _ => SpritePathDefine.MLBGameBetEndSpritePath,
        }, tips, status == MLBStatusTip.GameStarts, status == MLBStatusTip.BetEnd);
    }
}
