namespace Qel.Brenlo;

/// <summary>The poster that tells friends what signing in can bring.</summary>
public class UITaskSignInShareView : UISharePoster
{
    [Element] private Text m_SecondText = null!;
    [Element] private Text m_ThirdText = null!;
    [Element] private Text m_InviteContentText = null!;

    /// <summary>Makes the poster for so many dollars; the callback gets its file.</summary>
    public static void ShareNewUserRegisterView(double money, Action<string>? callback) =>
        Create<UITaskSignInShareView>(PathDefine.UITaskSignInShareViewPath)?.ShowShareView(money, callback);

    private void ShowShareView(double money, Action<string>? callback)
    {
        m_InviteContentText.Value = InviteCodeLine;
        m_SecondText.Value = " " + QelCommon.HandleCurrencyDisplay(money, 2);
        m_ThirdText.Value = NewUserLine;
        Capture(callback);
    }
}
