namespace Qel.Brenlo;

/// <summary>The poster of a lucky player.</summary>
public class UIUserLuckyShareView : UIAvatarSharePoster
{
    [Element] private Text m_NewUserText = null!;

    /// <summary>Makes the poster; the callback gets its file.</summary>
    public static void ShareNewUserRegisterView(Action<string>? callback) =>
        Create<UIUserLuckyShareView>(PathDefine.UIUserLuckyShareViewPath)?.ShowShareView(callback);

    private void ShowShareView(Action<string>? callback)
    {
        m_NewUserText.Value = NewUserLine;
        ShowAvatar();
        Capture(callback);
    }
}
