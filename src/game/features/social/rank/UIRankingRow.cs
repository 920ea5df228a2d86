using Corvane;
using Corvane.UI;
using Engine;
using Qel.Protocol;
using static Corvane.Localization.LocalizationManager;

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
    [Element] private Image m_Lv = null!;

    /// <summary>Shows face, flag, result and the amount of the prize.</summary>
    protected void ShowPlace(RankInfo place, HomeRankingType type)
    {
        ShowFace(place.avatar, place.avatarFrame);
        m_CountryFlag.SetSpriteFromUrl(place.countryFlag, null, true, SpritePathDefine.DefaultCountTryFlagSpritePath);
        m_rankingValue.Value = type == HomeRankingType.WinningBoard
            ? $"{GetLocalizationByKey("@userWinnings")}: {place.sum}"
            : $"{GetLocalizationByKey("@userWinRate")}: {place.sum / 100:F2}%";
        m_rewardValue.Value = place.prizeItemId != (int)BusiType.Dollar ? $"{place.prizeItemNum}"
            : CommonDataMgr.IsVerify() ? $"{place.prizeItemNum * S_CoinsPerDollar}"
            : "$" + QelCommon.HandleCurrencyDisplay(place.prizeItemNum, 2);
    }

    protected void ShowFace(string? avatar, string? frame)
    {
        m_avatarBG.SetSpriteFromUrl(avatar, null, true, SpritePathDefine.DefaultAvaterIconPath);
        m_Frame.SetSpriteFromUrl(frame, null, true, SpritePathDefine.AvatarAddPath);
    }

    protected void ShowLevel(int level)
    {
        m_Lv.Object.Active = level >= 1;
        if (level >= 1)
            ResourcesManagerUtility.LoadSpriteAssetSync(string.Format(SpritePathDefine.LevelPath, level), m_Lv);
    }

    /// <summary>Shows the picture of the prize in this width; in review mode every prize looks like coins.</summary>
    protected void ShowPrizePicture(string? url, float width)
    {
        m_rewardImage.Object.Active = !string.IsNullOrEmpty(url);
        if (string.IsNullOrEmpty(url))
            return;
        if (CommonDataMgr.IsVerify())
            m_rewardImage.SetSprteFromResourcesUri(SpritePathDefine.Homepage_jinbiSpritePath);
        else
            m_rewardImage.ShowInWidth(url, width);
    }
}
