namespace Qel.Brenlo;

/// <summary>The picture with which several wins are shared: the player as a winner.</summary>
public class UIOnePushchaseMultiWinnerShareView : UISharePoster
{
    [Element("WinnerPlayerParent")] private SceneObject m_tfWinnerPlayerParent = null!;

    /// <summary>Takes the picture; the callback gets its file.</summary>
    public static void ShareWinMultiView(Action<string>? completeCallback) =>
        CreateWithWinner<UIOnePushchaseMultiWinnerShareView>(PathDefine.UIOnePushchaseMultiWinnerShareViewPath)
            ?.Capture(OfEarnings(completeCallback));

    /// <summary>Makes a poster with the player's card on it.</summary>
    protected static T? CreateWithWinner<T>(string path) where T : UIOnePushchaseMultiWinnerShareView, new()
    {
        if (Create<T>(path) is not { } view)
            return null;
        var user = OauthDataMgr.UserOauthInfor;
        var card = ResourcesManagerUtility.InstantiateAssetSync(
            PathDefine.UIOnePushchaseWinerPlayerItemPath, view.m_tfWinnerPlayerParent);
        card?.GetOrAdd<UIOnePushchaseWinerPlayerItem>().ShowItemView(
            OauthDataMgr.NickName, OauthDataMgr.UserAvatar, user?.avatarFrame, user?.userIdentity ?? UserIdentity.General);
        return view;
    }
}
