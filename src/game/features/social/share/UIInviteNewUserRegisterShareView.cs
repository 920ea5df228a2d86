namespace Qel.Brenlo;

/// <summary>The poster that invites a friend: what signing up brings, and the player's code.</summary>
public class UIInviteNewUserRegisterShareView : UISharePoster
{
    [Element] private Text m_SecondText = null!;
    [Element] private Text m_InviteContentText = null!;

    /// <summary>Makes the poster; the callback gets its file.</summary>
    public static void ShareNewUserRegisterView(Action<string>? callback) =>
        Create<UIInviteNewUserRegisterShareView>(PathDefine.UIInviteNewUserRegisterShareViewPath)?.ShowShareView(callback);

    /// <summary>Makes the poster and shares it, which counts as a task.</summary>
    public static void Share() => ShareNewUserRegisterView(ShareAsTask);

    private void ShowShareView(Action<string>? callback)
    {
        m_InviteContentText.Value = InviteCodeLine;
        m_SecondText.Value = Say("@Invite_NewRegisterShare_tip2", QelCommon.HandleCurrencyDisplay(CommonDataMgr.mLoginRewardMoney, 0));
        Capture(callback);
    }
}
