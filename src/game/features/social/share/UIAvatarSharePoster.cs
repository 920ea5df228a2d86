namespace Qel.Brenlo;

/// <summary>A poster that shows the player's face in his frame.</summary>
public abstract class UIAvatarSharePoster : UISharePoster
{
    [Element] private NetImage m_Farme = null!;
    [Element] private NetImageComponent m_UserIcon = null!;

    /// <summary>The picture does not wait for them: what has not been fetched before shows as its default.</summary>
    protected void ShowAvatar() => m_UserIcon.ShowAvatar(OauthDataMgr.UserAvatar, m_Farme, OauthDataMgr.UserOauthInfor?.avatarFrame);
}
