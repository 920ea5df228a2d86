/*
 * Gives the league's cards one static style, which exists before the base constructor takes it; a
 * subclass adds only its spread.
 */
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>A card of the baseball league.</summary>
public abstract class UIMLBBaseMatchItem(Vector2 spread) : UIPlayoffMatchItem(Style, spread)
{
    private static readonly PlayoffCardStyle Style = new(
        MLBDataMgr.Instance, PathDefine.UIMLBMatchSliderItemPath, SpritePathDefine.MLBTeamLogoSpritePath,
        ResultSeconds: 1, ScoreBg: (0xFF1000, 0x3758FD), LostScore: (0xFFAFAF, 0xAFC0FF));
}
