namespace Qel.Brenlo;

/// <summary>Asks before what inviting has earned is withdrawn, and names the address that will hear of it.</summary>
public class UIFissionWithdrawPromptPage : UIBasePopWindowTweenEffect
{
    public const string TemplatePath = "Prefabs/UI/Invite/UIFissionWithdrawPromptPage";

    [Element] private Text m_withdrawText = null!;
    [Element] private Text m_emailText = null!;
    [Element] private Button m_onClose = null!;
    [Element] private Button m_onConfirm = null!;

    private Action? callback;

    /// <summary>Shows the dollars as the caller has written them. The action runs when the player confirms.</summary>
    public void SetData(string money, Action? action)
    {
        m_withdrawText.Value = Say("@fissionWithdrawConfirmText1", money);
        m_emailText.Value = Say("@E_mailText", OauthDataMgr.UserIEmail);
        callback = action;
    }

    protected override void RegisterButtonEvent()
    {
        m_onConfirm.ClickedWhileOpen(this, () =>
        {
            callback?.Invoke();
            HidePopWindow();
        });
        m_onClose.Clicked += () => HidePopWindow();
    }
}
