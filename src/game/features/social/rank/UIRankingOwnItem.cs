namespace Qel.Brenlo;

/// <summary>The player's own place, below the ranking.</summary>
public class UIRankingOwnItem : UIRankingRow
{
    [Element] private Text m_selfRanking = null!;
    [Element] private Text m_userNickname = null!;
    [Element] private SceneObject m_CrownIcon = null!;
    [Element] private SceneObject m_NoPlace = null!;

    /// <summary>What is known before the ranking has come.</summary>
    public void ShowPlayer()
    {
        m_userNickname.Value = UIHelper.ControlTextLength(m_userNickname, OauthDataMgr.NickName, 200, "...");
        m_rankingValue.Value = $"{Say("@Coin")}:{OauthDataMgr.UserConin}";
        ShowCrown();
        m_Lv.ShowLevel(OauthDataMgr.UserOauthInfor?.level ?? 0);
        ShowFace(OauthDataMgr.UserAvatar, OauthDataMgr.UserOauthInfor?.avatarFrame);
    }

    /// <summary>Who has bought coins wears a crown.</summary>
    public void ShowCrown() => m_CrownIcon.Active = OauthDataMgr.CheckIsRechargeUser();

    /// <summary>Nothing is said of his place until the ranking has come.</summary>
    public void ShowNoRankYet()
    {
        ShowRank(null, HomeRankingType.WinningBoard);
        m_NoPlace.Active = false;
    }

    /// <summary>His place, if he has one.</summary>
    public void ShowRank(RankInfo? place, HomeRankingType type)
    {
        m_rankingValueBG.Object.Active = place is not null;
        m_NoPlace.Active = place is null;
        ShowPrizePicture(place?.prizeItemPic, 160);
        m_selfRanking.Value = place is null ? "--" : $"{place.rank}";
        m_rewardValue.Value = "--";
        m_rewardValue.Align = place is null ? TextAlign.Center : TextAlign.Bottom;
        if (place is not null)
            ShowPlace(place, type);
    }
}
