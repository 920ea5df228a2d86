namespace Qel.Brenlo;

/// <summary>What the rows of a ranking and the player's own one have in common.</summary>
public abstract class UIRankingRow : EnhancedScrollerCellView
{
    /// <summary>In review mode cash is shown as so many coins a dollar.</summary>
    private const int S_CoinsPerDollar = 5000;

    [Element] protected Text m_rankingValue = null!;
    [Element] protected Image m_rankingValueBG = null!;
    [Element] protected Text m_rewardValue = null!;
    [Element] protected NetImage m_rewardImage = null!;
    [Element] private NetImageComponent m_avatarBG = null!;
    [Element] private NetImage m_Frame = null!;
    [Element] private NetImage m_CountryFlag = null!;
    [Element] protected Image m_Lv = null!;

    /// <summary>Shows face, flag, result and the amount of the prize.</summary>
    protected void ShowPlace(RankInfo place, HomeRankingType type)
    {
        ShowFace(place.avatar, place.avatarFrame);
        m_CountryFlag.SetSpriteFromUrl(place.countryFlag, null, true, SpritePathDefine.DefaultCountTryFlagSpritePath);
        m_rankingValue.Value = type == HomeRankingType.WinningBoard
            ? $"{Say("@userWinnings")}: {place.sum}"
            : $"{Say("@userWinRate")}: {place.sum / 100:F2}%";
        m_rewardValue.Value = place.prizeItemId != (int)BusiType.Dollar ? $"{place.prizeItemNum}"
            : CommonDataMgr.IsVerify() ? $"{place.prizeItemNum * S_CoinsPerDollar}"
            : Cash(place.prizeItemNum);
    }

    protected void ShowFace(string? avatar, string? frame) => m_avatarBG.ShowAvatar(avatar, m_Frame, frame);

    /// <summary>Shows the picture of the prize in this width; in review mode every prize looks like coins.</summary>
    protected void ShowPrizePicture(string? url, float width)
    {
        var showsCoins = CommonDataMgr.IsVerify() && !string.IsNullOrEmpty(url);
        m_rewardImage.ShowPicture(showsCoins ? null : url, width);
        if (!showsCoins)
            return;
        m_rewardImage.Object.Active = true;
        m_rewardImage.SetSprteFromResourcesUri(SpritePathDefine.Homepage_jinbiSpritePath);
    }
}
