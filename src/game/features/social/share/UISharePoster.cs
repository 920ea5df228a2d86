using System.Numerics;

namespace Qel.Brenlo;

/// <summary>A picture to share, made off the screen from the fragment "share.poster". It lives until its picture is taken.</summary>
public abstract class UISharePoster : Component
{
    [Element] private PictureCamera m_Camera = null!;
    [Element] private LayoutRect m_RawBackground = null!;
    [Element] private LayoutRect m_ShareContent = null!;

    /// <summary>What a poster promises to those who join.</summary>
    protected static string NewUserLine => Say("@NewUser_Register", $"10,000 {Say("@coinsDescTitle")}");

    /// <summary>The line with the player's invite code.</summary>
    protected static string InviteCodeLine => Say("@InvitationCode") + OauthDataMgr.UserInviteCode;

    /// <summary>Hands a finished picture to the phone; the share counts for the tasks.</summary>
    public static void ShareAsTask(string path) =>
        APPFunctionJumpManager.S_Instance.ShareImage(path, isRequestMissionShare: true, isGetReward: false, ShareType.CommonShare);

    /// <summary>The same, and the share's reward is asked for.</summary>
    public static void ShareForReward(string path) =>
        APPFunctionJumpManager.S_Instance.ShareImage(path, isRequestMissionShare: true, isGetReward: true, ShareType.CommonShare);

    /// <summary>A poster of the template at the path, with its <see cref="ElementAttribute"/> fields filled.</summary>
    protected static T? Create<T>(string path) where T : UISharePoster, new() =>
        ResourcesManagerUtility.InstantiateAssetSync(path, null)?.GetOrAdd<T>();

    /// <summary>For pictures of what the player has earned or won: there is a task for sharing one.</summary>
    protected static Action<string> OfEarnings(Action<string>? callback) => path =>
    {
        MissionDataMgr.mEarningsPicture = path;
        callback?.Invoke(path);
    };

    protected override void OnCreated() => ElementAttribute.Bind(this);

    /// <summary>Adds the QR codes, takes the picture and ends the poster. The callback gets the file, if one was written.</summary>
    protected void Capture(Action<string>? callback)
    {
        ShareTool.ShowQRCodes(Object);
        var body = m_RawBackground.Size;
        var strip = m_ShareContent.Size.Y;
        // The strip hangs below the body, and the camera looks at the middle of both.
        m_RawBackground.Position = new Vector2(0, strip / 2);
        ShareTool.CaptureAndDestroy(this, m_Camera, (int)body.X, (int)(body.Y + strip), callback);
    }
}
