/*
 * Fills one row of either ranking, leaving the parts shared with the player's own row to
 * UIRankingRow and adding the name, crown, medal and backgrounds.
 */
namespace Qel.Brenlo;

/// <summary>A place of a ranking. The first three have a medal and a colour of their own.</summary>
public class UIRankingContentItem : UIRankingRow
{
    private const int S_Medals = 3;

    [Element] private Image m_BGImage = null!;
    [Element] private Image m_rankingImage = null!;
    [Element] private Text m_rankingText = null!;
    [Element] private Text m_userNickName = null!;
    [Element] private SceneObject m_Crown = null!;

    public void InitRankListItem(RankInfo rankInfo, HomeRankingType rankType)
    {
        ShowPlace(rankInfo, rankType);
        m_Lv.ShowLevel(rankInfo.level);
        ShowPrizePicture(rankInfo.prizeItemPic, 80);
        // ShowPlace has already written the amount, so the dashes for an empty prize must come
        // after it.
        if (rankInfo.prizeItemNum == 0)
            m_rewardValue.Value = "--";
        m_Crown.Active = rankInfo.userIdentity == UserIdentity.Vip;
        m_userNickName.Tags = false;
        m_userNickName.Value = rankInfo.username ?? "";

        var hasMedal = rankInfo.rank is >= 1 and <= S_Medals;
        // Picks the number that ends the sprite paths: ranks 1 to 3 use their own, and anything
        // else, such as 7 or 0, uses 4.
        var look = hasMedal ? rankInfo.rank : S_Medals + 1;
        m_BGImage.ShowSprite(SpritePathDefine.HomePageRankingLieBiao + look);
        m_rankingValueBG.ShowSprite(SpritePathDefine.HomePageRankingShuJu + look);
        m_rankingImage.Object.Active = hasMedal;
        m_rankingText.Object.Active = !hasMedal;
        m_rankingText.Value = $"{rankInfo.rank}";
        // The medal sprite is loaded for the first three alone; other rows show the rank as text.
        if (hasMedal)
            m_rankingImage.ShowSprite(SpritePathDefine.HomePageRankingRank + look);
    }
}
