/*
 * Gives the American football cards one shared style, with a winner shown after half a second and
 * a losing score that stays white.
 */
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>A card of the American football league.</summary>
public abstract class UINFLBaseMatchItem(Vector2 spread) : UIPlayoffMatchItem(Style, spread)
{
    private static readonly PlayoffCardStyle Style = new(
        NFLDataMgr.Instance, PathDefine.UINFLMatchSliderItemPath, SpritePathDefine.NFLTeamLogoSpritePath,
        ResultSeconds: 0.5f, ScoreBg: (0xFF1000, 0x203BC4), LostScore: (PlayoffCardStyle.White, PlayoffCardStyle.White));
}
