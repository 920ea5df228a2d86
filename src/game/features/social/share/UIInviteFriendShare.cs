namespace Qel.Brenlo;

/// <summary>A picture as large as the screen with an invite code, and no QR codes.</summary>
public class UIInviteFriendShare : Component
{
    [Element] private PictureCamera m_InviteCamera = null!;
    [Element] private Text m_inviteCodeTextSharePic = null!;

    /// <summary>Makes the picture; the callback gets its file.</summary>
    public static void SetInviteCode(string inviteCode, Action<string>? callback) =>
        ResourcesManagerUtility.InstantiateAssetSync(PathDefine.UIInviteFriendSharePath, null)
            ?.GetOrAdd<UIInviteFriendShare>().GetShareInviteCodeView(inviteCode, callback);

    protected override void OnCreated() => ElementAttribute.Bind(this);

    private void GetShareInviteCodeView(string inviteCode, Action<string>? callback)
    {
        m_inviteCodeTextSharePic.Value = inviteCode;
        ShareTool.CaptureAndDestroy(this, m_InviteCamera, 750, 1334, callback);
    }
}
