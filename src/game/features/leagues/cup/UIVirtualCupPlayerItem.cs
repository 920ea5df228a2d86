namespace Qel.Brenlo;

/// <summary>The card of the player himself, beside the stakes.</summary>
public class UIVirtualCupPlayerItem : Component
{
    [Element] private NetImageComponent m_userAvatar = null!;
    [Element] private NetImage m_AvaterFrame = null!;
    [Element] private Text m_nickName = null!;
    [Element] private Image m_vipIcon = null!;
    [Element] private Image m_Lv = null!;
    [Element] private Text m_userAccount = null!;

    /// <summary>Shows who he is.</summary>
    public void IntialedAndShowPlayerView()
    {
        m_nickName.Value = OauthDataMgr.NickName;
        m_vipIcon.Enabled = OauthDataMgr.CheckIsRechargeUser();
        m_userAvatar.ShowAvatar(OauthDataMgr.UserAvatar, m_AvaterFrame, OauthDataMgr.UserOauthInfor?.avatarFrame);
        m_Lv.ShowLevel(OauthDataMgr.UserOauthInfor?.level ?? 0);
        ShowAccount();
    }

    /// <summary>Shows his coins, unless a match has yet to show how they came about.</summary>
    public void ShowAccount()
    {
        if (!UIHeadInforPopup.m_IsDlayRefreshView)
            m_userAccount.Value = QelCommon.HandleMoneyFormat(OauthDataMgr.UserConin, true);
    }

    protected override void OnCreated() => ElementAttribute.Bind(this);
}
