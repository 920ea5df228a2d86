namespace Qel.Brenlo;

/// <summary>Crowns the champion of the American football league.</summary>
public class UINFLChampionshopWinPopwindow()
    : UIPlayoffChampionBanner(2.5f, SpritePathDefine.NFLHomeWInSpritePath, SpritePathDefine.NFLGuestWInSpritePath);
