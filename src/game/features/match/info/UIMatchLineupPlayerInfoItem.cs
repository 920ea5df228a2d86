using Corvane;
using Corvane.Localization;
using Corvane.UI;
using Engine;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>A player of a line-up; one who starts wears a badge with his position.</summary>
public class UIMatchLineupPlayerInfoItem : EnhancedScrollerCellView
{
    [Element] private Image m_PlayerPositionBG = null!;
    [Element] private Text m_PlayerPositionText = null!;
    [Element] private Text m_PlayerName = null!;
    [Element] private Text m_PlayerNumber = null!;

    public void InitialedShowMatchLineUpPlayer(PlayerInfoModel player)
    {
        (m_PlayerName.Value, m_PlayerNumber.Value) = (player.playerName ?? "", player.sequence ?? "");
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
        m_PlayerPositionBG.Object.Active = color is not null;
        if (color is null)
            return;

        ResourcesManagerUtility.LoadSpriteAssetSync(string.Format(null, SpritePathDefine.zhenrong_duiyuanweizhidi_X_alPath, color), m_PlayerPositionBG);
        m_PlayerPositionText.Value = LocalizationManager.GetLocalizationByKey(text);
    }
}
