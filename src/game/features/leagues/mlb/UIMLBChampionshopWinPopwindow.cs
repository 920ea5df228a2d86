namespace Qel.Brenlo;

/// <summary>Crowns the champion of the baseball league.</summary>
public class UIMLBChampionshopWinPopwindow()
    : UIPlayoffChampionBanner(2.5f, SpritePathDefine.MLBHomeWInSpritePath, SpritePathDefine.MLBGuestWInSpritePath);
