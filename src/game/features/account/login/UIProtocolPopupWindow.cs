namespace Qel.Brenlo;

/// <summary>Asks the player to agree to the terms, at the first start and whenever they are new. Who does not agree can't play.</summary>
public class UIProtocolPopupWindow : UIBasePopWindowTweenEffect
{
    private const int S_Privacy = 1;
    private const int S_Terms = 2;

    [Element] private Button m_onCancel = null!;
    [Element] private Button m_onConfirm = null!;
    [Element] private LinkText m_promptTxt1 = null!;

    private Action? mCompleteCallback;

    /// <summary>True when it opened; then the callback runs as soon as the player agrees.</summary>
    public static bool TryOpenProtocolPopPage(Action completeCallback)
    {
        if (!UIPageManager.IsCurPageMatch(NameDefine.UILoginBasePageName) || CommonDataMgr.mCommonVersionInfo is not { } info
            || ApplicationManager.mAppProtocolVersion == (info.protocolVersion ?? ""))
            return false;
        ShowPopWindow(completeCallback);
        return true;
    }

    public static UIProtocolPopupWindow? ShowPopWindow(Action completeCallback)
    {
        var window = UIPageManager.ShowPopWindow<UIProtocolPopupWindow>();
        if (window is not null)
            window.mCompleteCallback = completeCallback;
        return window;
    }

    /// <summary>Opens the document that a link in a text stands for.</summary>
    public static void OnLinkClick(string name, int id)
    {
        if (id == S_Terms)
            UISettingPopWindow.OnTermsOfUse();
        else if (id == S_Privacy)
            UISettingPopWindow.OnPrivacyPolicyClick();
    }

    protected override void RegisterButtonEvent()
    {
        m_onConfirm.Clicked += OnConfirmClick;
        m_onCancel.Clicked += Host.Quit;
        m_promptTxt1.LinkClicked += OnLinkClick;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_promptTxt1.Value = Say("@ProtocolTipContent");
    }

    private void OnConfirmClick()
    {
        CommonDataMgr.TryUpdateLocalProtocloVersion();
        mCompleteCallback?.Invoke();
        mCompleteCallback = null;
        HidePopWindow();
    }
}
