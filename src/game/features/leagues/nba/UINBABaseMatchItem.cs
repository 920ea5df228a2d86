/*
 * Gives the basketball cards one shared style, with a winner shown one second after the match,
 * while each round's card passes its own chip spread.
 */
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>A card of the basketball league.</summary>
public abstract class UINBABaseMatchItem(Vector2 spread) : UIPlayoffMatchItem(Style, spread)
{
    private static readonly PlayoffCardStyle Style = new(
        NBADataMgr.Instance, PathDefine.UINBAMatchSliderItemPath, SpritePathDefine.NBATeamLogoSpritePath,
        ResultSeconds: 1, ScoreBg: (0xC8102E, 0x1D428A), LostScore: (0xFFAFAF, 0xAFC0FF), Odds: 0x1C0C00, Name: 0xBEBEBE);
}
