using Corvane;
using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>A poster that shows the player's face in his frame.</summary>
public abstract class UIAvatarSharePoster : UISharePoster
{
    [Element] private NetImage m_Farme = null!;
    [Element] private NetImageComponent m_UserIcon = null!;

    /// <summary>The picture does not wait for them: what has not been fetched before shows as its default.</summary>
    protected void ShowAvatar()
    {
        m_Farme.SetSpriteFromUrl(OauthDataMgr.UserOauthInfor?.avatarFrame, null, true, SpritePathDefine.AvatarAddPath);
        m_UserIcon.SetSpriteFromUrl(OauthDataMgr.UserAvatar, null, true, SpritePathDefine.DefaultAvaterIconPath);
    }
}
