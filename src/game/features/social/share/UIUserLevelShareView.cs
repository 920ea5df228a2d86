namespace Qel.Brenlo;

/// <summary>The poster of the player's level.</summary>
public class UIUserLevelShareView : UIAvatarSharePoster
{
    [Element] private Text m_FirstText = null!;

    /// <summary>Makes the poster of a level that the player has, or has just reached; the callback gets its file.</summary>
    public static void ShareNewUserRegisterView(Action<string>? callback, int level, bool IsLevelUp) =>
        Create<UIUserLevelShareView>(PathDefine.UIUserLevelShareViewPath)?.ShowShareView(callback, level, IsLevelUp);

    private void ShowShareView(Action<string>? callback, int level, bool IsLevelUp)
    {
        m_FirstText.Value = Say(IsLevelUp ? "@User_Level_Share_Tips" : "@User_Level_Share_Tips2", level);
        ShowAvatar();
        Capture(callback);
    }
}
