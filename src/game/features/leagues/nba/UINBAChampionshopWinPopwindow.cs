namespace Qel.Brenlo;

/// <summary>Crowns the champion of the basketball league.</summary>
public class UINBAChampionshopWinPopwindow()
    : UIPlayoffChampionBanner(2.2f, SpritePathDefine.NBAHomeWInSpritePath, SpritePathDefine.NBAGuestWInSpritePath);
