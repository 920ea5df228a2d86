/*
 * Switches between a splash, the language choice, the upgrade progress and the logins, with
 * ShowWindowView as the one place that changes them. Messages drive it: an upgrade notice brings
 * up the progress, a progress of 1 leads to the splash or the logins, and a successful login jumps
 * to the home page. mCurrentContentEnum remembers what is shown so that repeated requests do
 * nothing, and it is reset whenever the page appears or goes. The widgets must be bound in
 * GetUIComponentReference before any content is shown.
 */
namespace Qel.Brenlo;

/// <summary>
/// The first page, and the one to which the app returns when nobody is signed in:
/// it shows the start, an upgrade of the resources, or the choice of logins.
/// </summary>
public class UILoginBasePage : UIBaseChangePage
{
    /// <summary>Seconds until the splash says that something is going on.</summary>
    private const float S_QuietSeconds = 1;

    /// <summary>Seconds after a login by which the home page has come, if it comes.</summary>
    private const float S_StuckSeconds = 5;

    [Element] private Text m_versionText = null!;
    [Element] private SceneObject m_Waiting = null!;
    [Element] private Text m_WaitingText = null!;

    private readonly UIWidgetReference<UILanguageSelectContent> LanguageSelectContent = new();
    private readonly UIWidgetReference<UILoginPlatformContent> LoginContent = new();
    private readonly UIWidgetReference<UIProgressChangeWidget> _UIProgressChangeWidget = new();

    /// <summary>
    /// The pending delay that will reveal the waiting note; null when the content is not the
    /// splash.
    /// </summary>
    private SuperCoroutine? mPatience;
    private LoginPageContentEnum mCurrentContentEnum = LoginPageContentEnum.None;

    public UILoginBasePage() => mIsPageBlockAnyWherePopWindow = true;

    /// <summary>Whether the resources are up to date.</summary>
    public bool mIsComplteUpgrade { get; private set; }

    public UILanguageSelectContent? mUILanguageSelectContent => LanguageSelectContent.TargetWidget;

    public UILoginPlatformContent? mUILoginPlatformContent => LoginContent.TargetWidget;

    public UIProgressChangeWidget? mUIProgressChangeWidget => _UIProgressChangeWidget.TargetWidget;

    /// <summary>Shows one of the contents in place of the others.</summary>
    public void ShowWindowView(LoginPageContentEnum content)
    {
        if (content == mCurrentContentEnum)
            return;
        mCurrentContentEnum = content;
        // A value outside the range is logged and leaves the widgets on screen as they are.
        if (content is < LoginPageContentEnum.BaseInfor or > LoginPageContentEnum.LoginInfor)
        {
            Debug.LogError("未知的类型 " + content);
            return;
        }
        // For BaseInfor all three calls below hide their widget, so only the splash and its
        // delayed note remain.
        ShowWaiting(content == LoginPageContentEnum.BaseInfor);
        Show(LanguageSelectContent, content == LoginPageContentEnum.LanguageSelect);
        Show(LoginContent, content == LoginPageContentEnum.LoginInfor);
        Show(_UIProgressChangeWidget, content == LoginPageContentEnum.ProgressChange);
    }

    protected override void GetUIComponentReference()
    {
        LanguageSelectContent.BindWidget(this, transform, NameDefine.UILanguageSelectWidgetName, PathDefine.UILanguageSelectWidgetPath);
        LoginContent.BindWidget(this, transform, NameDefine.UILoginPlatformContentWidgetName, PathDefine.UILoginPlatformContentWidgetPath);
        _UIProgressChangeWidget.BindWidget(this, transform, NameDefine.UIProgressChangeWidgetName, PathDefine.UIProgressChangeWidgetPath);
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        // Each showing counts as not upgraded until OnNotifyProgress receives 1 again.
        mIsComplteUpgrade = false;
        RegisterBackPageProcess();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // Without this reset, asking for the content shown last time would be taken for a repeat
        // and ignored.
        mCurrentContentEnum = LoginPageContentEnum.None;
        m_versionText.Value = "";
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mCurrentContentEnum = LoginPageContentEnum.None;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<int>(UIEventUsage.UILoginBase_ChangeContent, OnNotifyChangeContent);
        Listen(UIEventUsage.OnResponse_LoginSuccess, OnResponseLoginSuccess);
        Listen(UIEventUsage.UINotifyAssetUpgrade, OnNotifyAssetUpgrade);
        Listen<string, float>(UIEventUsage.NotifyAsssetUpgradeProgressChange, OnNotifyProgress);
    }

    protected override void OnBackPageProcessCallback(UIBaseChangePage uIBaseChange, Dictionary<string, object?> parameters)
    {
        // The content changes on the page passed in, not on this instance; another kind of page is
        // left alone.
        base.OnBackPageProcessCallback(uIBaseChange, parameters);
        (uIBaseChange as UILoginBasePage)?.ShowWindowView(LoginPageContentEnum.LoginInfor);
    }

    private void ShowWaiting(bool isSplash)
    {
        m_Waiting.Active = false;
        // A delay left from an earlier splash must not fire later: if the splash gives way to the
        // logins after 0.4 seconds, the note would otherwise appear over them 0.6 seconds later.
        StopCoroutine(mPatience);
        mPatience = isSplash ? StartCoroutine(AsyncManager.DelayDoAction(S_QuietSeconds, () => m_Waiting.Active = true)) : null;
    }

    private static void Show<T>(UIWidgetReference<T> content, bool isShown) where T : UIBaseWidget, new()
    {
        // A widget is hidden only if it is active, so contents that were never opened are not
        // touched.
        if (isShown)
            content.TargetWidget?.ShowPage();
        else if (content.IsTargetActivity)
            content.HideTargetVidget(false);
    }

    private void OnNotifyChangeContent(int messageId, int content) => ShowWindowView((LoginPageContentEnum)content);

    private void OnResponseLoginSuccess(int messageId)
    {
        APPFunctionJumpManager.LoginSuccessJumpHomePage();
        // Checked after the jump, so the wait begins only if this page is still active then.
        if (mIsActivite)
            StartCoroutine(AsyncManager.DelayDoAction(S_StuckSeconds, AskForNewStart));
    }

    /// <summary>Only a downloaded fix can keep the home page away, and the next start leaves that out.</summary>
    private void AskForNewStart()
    {
        PackageTrial.Doubt();
        // Does nothing if the splash is already there; otherwise it replaces the logins, and the
        // note with the text set below follows after S_QuietSeconds.
        ShowWindowView(LoginPageContentEnum.BaseInfor);
        m_WaitingText.Value = Say("@Login_StartAgain");
    }

    private void OnNotifyAssetUpgrade(int messageId) => ShowWindowView(LoginPageContentEnum.ProgressChange);

    private void OnNotifyProgress(int messageId, string message, float progress)
    {
        // Steps such as 0.5 are ignored here; only exactly 1 completes the upgrade.
        if (progress != 1)
            return;
        mIsComplteUpgrade = true;
        // Who is known is signed in next, and sees no choice before.
        ShowWindowView(OauthDataMgr.IsSaveUserLoginInfo ? LoginPageContentEnum.BaseInfor : LoginPageContentEnum.LoginInfor);
    }
}
