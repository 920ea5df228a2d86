/*
 * Checks the typed name as it changes and sends it when the button is tapped. OnNameChanged
 * decides whether the button is ready and whether the hint about the length shows. The pop-up
 * closes itself only after the server's answer, in OnResponseSetUserName.
 */
namespace Qel.Brenlo;

/// <summary>Lets a new member choose his name, once.</summary>
public class UIChangeUserNamePopup : UIBasePopWindowTweenEffect
{
    /// <summary>
    /// Counted by string.Length, so a character outside the basic Unicode plane, such as most
    /// emoji, takes two.
    /// </summary>
    private const int S_LongestName = 14;

    [Element] private InputField m_UserNamelInputField = null!;
    [Element] private Button m_VerifyNowBtn = null!;
    [Element] private Image m_VerifyNowImage = null!;
    [Element] private Button m_onClose = null!;
    [Element] private Text m_TipsText = null!;

    /// <summary>Opens it.</summary>
    public static UIChangeUserNamePopup? ShowChangeUserNamePop() =>
        UIPageManager.ShowPopWindow<UIChangeUserNamePopup>();

    protected override void RegisterButtonEvent()
    {
        m_UserNamelInputField.Changed += OnNameChanged;
        m_VerifyNowBtn.Clicked += () => AccountModuleManager.RequestSetUserName(m_UserNamelInputField.Value);
        m_onClose.Clicked += () => HidePopWindow();
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_TipsText.Object.Active = false;
        m_UserNamelInputField.Value = OauthDataMgr.NickName;
        // Called directly, so that button and hint fit the name even if setting the field raises
        // no Changed event.
        OnNameChanged(OauthDataMgr.NickName);
    }

    /// <summary>The name that he has been given goes with the first letter of his own.</summary>
    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        m_UserNamelInputField.SelectAll();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen(UIEventUsage.ResponseSetUserNameProp, OnResponseSetUserName);
        // The handler does not use its message id, so 0 will do here.
        ListenToLateOrders(() => OnResponseSetUserName(0), RequestPaths.SetUserNameUrl);
    }

    /// <summary>The first tutorial has waited for it.</summary>
    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Sent at each closing, with or without a new name, provided that a guide is due and the
        // player is no visitor.
        if (UIHomeModule_Guide.CheckIfNeedShowGuide() && !OauthDataMgr.CheckIsVisitor())
            EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyGuide_CompleteShowChangeUserName);
    }

    private void OnNameChanged(string name)
    {
        // 14 characters are accepted without a hint; 15 block the button and show it. An empty
        // field blocks the button too, but leaves the hint as it was.
        m_VerifyNowBtn.SetReady(name.Length is > 0 and <= S_LongestName, m_VerifyNowImage);
        if (name.Length > 0)
            m_TipsText.Object.Active = name.Length > S_LongestName;
    }

    /// <summary>The name is shown as the server has kept it.</summary>
    private void OnResponseSetUserName(int messageId)
    {
        AccountModuleManager.RequestUserCenter(false);
        HidePopWindow();
    }
}
