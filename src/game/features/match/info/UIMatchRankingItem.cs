/*
 * Fills one place of the ranking and holds the rules that the ranking window also uses for the
 * player's own line: TopRanks, SumText and ShowOwnLevel. The tab passed in decides how the sum is
 * written and coloured, the rank whether a medal or a plain number is shown.
 */
using System.Globalization;

namespace Qel.Brenlo;

/// <summary>A place in the ranking of a match.</summary>
public class UIMatchRankingItem : EnhancedScrollerCellView
{
    /// <summary>The places that get a medal.</summary>
    public const int TopRanks = 3;

    private static readonly Color32 S_StakeColor = new(255, 93, 93);
    private static readonly Color32 S_ProfitColor = new(222, 200, 255);

    [Element] private Image m_RankNumTop3 = null!;
    [Element] private SceneObject m_RankNumOther = null!;
    [Element] private Text m_RankValue = null!;
    [Element] private NetImage m_Avatar = null!;
    [Element] private NetImage m_AvatarFrame = null!;
    [Element] private SceneObject m_Crown = null!;
    [Element] private Text m_NickName = null!;
    [Element] private Image m_Lv = null!;
    [Element] private Text m_WonCount = null!;

    /// <summary>The coins staked, or the profit in percent.</summary>
    public static string SumText(MatchRankInfoModel row, MatchRankEnum tab) =>
        tab == MatchRankEnum.BettingAmoutRank ? $"{row.sum}" : (row.sum / 100f).ToString("G7", CultureInfo.InvariantCulture) + "%";

    /// <summary>The signed-in player's level is the only one that is known here.</summary>
    public static void ShowOwnLevel(Image badge) => badge.ShowLevel(OauthDataMgr.UserOauthInfor?.level ?? 0);

    /// <summary>
    /// The same sum reads differently by tab: 1250 is "1250" among the stakes, but "12.5%" as
    /// profit, since SumText divides by 100 there.
    /// </summary>
    public void InitialedRankingItem(MatchRankInfoModel row, MatchRankEnum tab)
    {
        m_Crown.Active = row.userIdentity == UserIdentity.Vip;
        m_Avatar.ShowAvatar(row.avatar, m_AvatarFrame, row.avatarFrame);
        m_NickName.Value = row.username ?? "";
        ShowOwnLevel(m_Lv);
        m_WonCount.Value = SumText(row, tab);
        m_WonCount.Color = tab == MatchRankEnum.BettingAmoutRank ? S_StakeColor : S_ProfitColor;

        // Rank 3 still has its medal, rank 4 is the first with a plain number. Both objects are
        // switched each time, as the row may have shown the other kind before.
        var isTop = row.rank <= TopRanks;
        m_RankNumTop3.Object.Active = isTop;
        m_RankNumOther.Active = !isTop;
        m_RankValue.Value = $"{row.rank}";
        // The top places have a background each, with the rank filled into the path; the others
        // share one.
        this.ShowSprite(isTop ? string.Format(null, SpritePathDefine.RankingNumBG_X, row.rank) : SpritePathDefine.RankNumHomeOtherBG);
        if (isTop)
            m_RankNumTop3.ShowSprite(SpritePathDefine.RankingNum_X, row.rank);
    }
}
