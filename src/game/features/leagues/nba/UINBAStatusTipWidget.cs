namespace Qel.Brenlo;

/// <summary>Opens and closes the bets of the basketball league.</summary>
public class UINBAStatusTipWidget() : UIPlayoffStatusTip(2)
{
    /// <summary>The tip shows only at the start of an issue.</summary>
    public void ShowNBAStatusTips(string? tips, MLBStatusTip status) => ShowStatus(status switch
    {
        MLBStatusTip.Championship => SpritePathDefine.NBAChampionshipSpritePath,
        MLBStatusTip.WorldSeries => SpritePathDefine.NBAWorldSeriesSpritePath,
        _ => SpritePathDefine.NBAGameStartsSpritePath,
    }, tips, status == MLBStatusTip.GameStarts, status == MLBStatusTip.BetEnd);
}
