/*
 * Fills one row of a line-up with the shirt in its team's colour, the name, the number and, for a
 * starter, the badge of the position. InitialedShowMatchLineUpPlayer writes every element on each
 * call and leaves the badge to ShowHomePosDesc, so nothing stays from a player shown before.
 */
namespace Qel.Brenlo;

/// <summary>A player of a line-up; one who starts wears a badge with his position.</summary>
public class UIMatchLineupPlayerInfoItem : EnhancedScrollerCellView
{
    private static readonly Color S_HomeShirt = ColorExpand.ColorFromRGB(0x5CC8FF);
    private static readonly Color S_AwayShirt = ColorExpand.ColorFromRGB(0xFFB04F);

    [Element] private Image m_Shirt = null!;
    [Element] private Image m_PlayerPositionBG = null!;
    [Element] private Text m_PlayerPositionText = null!;
    [Element] private Text m_PlayerName = null!;
    [Element] private Text m_PlayerNumber = null!;

    public void InitialedShowMatchLineUpPlayer(PlayerInfoModel player, bool isHome)
    {
        m_Shirt.Color = isHome ? S_HomeShirt : S_AwayShirt;
        m_PlayerName.Value = player.playerName ?? "";
        m_PlayerNumber.Value = player.sequence ?? "";
        // A value of 1 or more means that the player starts, whatever the field's name suggests.
        // Others are passed on as Unknown, which has no badge.
        ShowHomePosDesc(player.isSubstitute >= 1 ? player.position : FootballPlayerPosition.Unknown);
    }

    private void ShowHomePosDesc(FootballPlayerPosition position)
    {
        var (color, text) = position switch
        {
            FootballPlayerPosition.Goalkeeper => ("huang", "@goalkeeper"),
            FootballPlayerPosition.Defender => ("lan", "@defender"),
            FootballPlayerPosition.Midfielder => ("lv", "@midfielder"),
            FootballPlayerPosition.Attacker => ("hong", "@attacker"),
            _ => (null, null),
        };
        // Set in both directions, because the row may have shown a player with a badge before one
        // without.
        m_PlayerPositionBG.Object.Active = color is not null;
        if (text is null)
            return;

        m_PlayerPositionBG.ShowSprite(SpritePathDefine.zhenrong_duiyuanweizhidi_X_alPath, color);
        m_PlayerPositionText.Value = Say(text);
    }
}
