/*
 * Wires the buttons of the settings to their actions, draws the music and sound switches, and
 * hides the groups that the configuration turns off. The state of both switches lives in
 * AudioManager: a click flips it there, and the switch is then drawn from it. DrawSwitches draws
 * both without motion when the window opens or the language changes. Logging out and opening the
 * terms or the privacy policy are static, so they work without an instance of this window.
 */
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>Music, sounds, language, the terms, and the ends of a login and an account.</summary>
public class UISettingPopWindow : UIBasePopWindowTweenEffect
{
    // Where the knob of a switch rests.
    private const float S_KnobOn = -6.3f;
    private const float S_KnobOff = 21.7f;

    [Element] private Button m_onSwitchMusic = null!;
    [Element] private Button m_onSwitchSound = null!;
    [Element] private Button m_onLanguage = null!;
    [Element] private Button m_onTermsOfUse = null!;
    [Element] private Button m_onContactUs = null!;
    [Element] private Button m_onLogOut = null!;
    [Element] private Button m_CloseButton = null!;
    [Element] private Button m_onPrivacyPolicy = null!;
    [Element] private Button m_onRecommand = null!;
    [Element] private Button m_onDeleteAccount = null!;
    [Element] private Text m_SwitchMusicText = null!;
    [Element] private LayoutRect m_MusicONTab = null!;
    [Element] private Text m_SwichSoundText = null!;
    [Element] private LayoutRect m_SoundONTab = null!;
    [Element] private Text m_VersionsText = null!;
    [Element] private SceneObject m_SettingGroupC = null!;
    [Element] private SceneObject m_SettingGroupD = null!;
    [Element] private SceneObject m_SettingGroupE = null!;
    [Element] private SceneObject m_SettingGroupF = null!;
    [Element] private SceneObject m_SettingGroupH = null!;

    /// <summary>Signs the player out. Who signed in by phone, after that has ended, could not come back: he is told first.</summary>
    public static void OnLogOutClick()
    {
        // Comes before both ways out, while the player is still logged in.
        AppOnlineStateController.S_Instance.TryUpLoadOnLineState();
        // Both times are in seconds. With a limit of 1000, phone login is over from 1001 on; at
        // 1000 it is not yet.
        var isPhoneLoginOver = CommonDataMgr.GetRefusePhoneLoginTime() < DateTime_Ex.UtcNowToTimestamp_Second();
        // Only a default login past the limit gets the dialog, which offers binding an account or
        // logging out. In the other cases the logout request goes out at once.
        if (OauthDataMgr.LoginStatus == LoginType.LOGIN_TYPE_DEFAULT && isPhoneLoginOver)
            UITipsPopupPage.ShowTipsPop("", "", "@OutBundleAccount", "@GoBundle", "@User_Exit", true,
                APPFunctionJumpManager.S_Instance.EntryBundleAccount, OauthModuleManager.RequestLogoutOauth);
        else
            OauthModuleManager.RequestLogoutOauth();
    }

    /// <summary>
    /// The page is handed to AfterDraw as a callback, so it opens when the gate calls it and not
    /// directly at the click.
    /// </summary>
    public static void OnTermsOfUse() => AfterDraw(AdvertHomeLocation.SettingTerms, static () => OpenPage(HttpProtocolUrls.TermOfUrl));

    public static void OnPrivacyPolicyClick() =>
        AfterDraw(AdvertHomeLocation.SettingPrivatePolicy, static () => OpenPage(HttpProtocolUrls.ProtocolPrivacyUrl));

    protected override void RegisterButtonEvent()
    {
        // The request goes along as a callback of HidePopWindow instead of being sent by the click
        // itself.
        m_CloseButton.ClickedAfterDraw(AdvertHomeLocation.SettingClose,
            () => HidePopWindow(static () => CommonMuduleManager.RequestGetCommonIndex("1", true)));
        m_onSwitchMusic.ClickedAfterDraw(AdvertHomeLocation.SettingMusic, () =>
        {
            // Flip first, then draw: DrawMusic reads this state, and in the reverse order the knob
            // would go to the old place. The sound switch below follows the same rule.
            AudioManager.mIsMusicOn = !AudioManager.mIsMusicOn;
            DrawMusic(0.15f);
        });
        m_onSwitchSound.ClickedAfterDraw(AdvertHomeLocation.SettingSound, () =>
        {
            AudioManager.mIsSoundOn = !AudioManager.mIsSoundOn;
            DrawSound(0.2f);
        });
        m_onLanguage.ClickedAfterDraw(AdvertHomeLocation.SettingLanguage, static () => UISwitchLanguagePopWindow.ShowSwitchLanguge(true));
        m_onPrivacyPolicy.Clicked += OnPrivacyPolicyClick;
        m_onTermsOfUse.Clicked += OnTermsOfUse;
        m_onContactUs.ClickedAfterDraw(AdvertHomeLocation.SettingFeedBack, UIFeedbackPopWindow.Open);
        m_onRecommand.Clicked += OnRecommandClick;
        // The delete request is only handed to the dialog as a callback. The callback beside it
        // does nothing, so declining leaves the account alone.
        m_onDeleteAccount.Clicked += static () => UITipsPopupPage.ShowTipsPop("", Say("@DeleteAccountSure"), "@DeleteAccountTips",
            "@delete", "@DeleteCancel", false, AccountModuleManager.RequestAccountDelect, static () => { }, isCancelWanted: true);
        m_onLogOut.Clicked += static () =>
        {
            OnLogOutClick();
            OauthModuleManager.mIsGuestSigningUp = false; // Other buttons offer a guest to log in, and come here too.
        };
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen(UIEventUsage.NotifySwitchLanguage, OnSwitchLanguage);
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        PlayerPrefsManager.DeleteKey(PlayerPrefsKeyDefine.OnePushchaseEntranceIsOpenKey);
        DrawSwitches();
        m_VersionsText.Value = ApplicationManager.mAppVersion;
        // The recommended apps need both conditions: IsVerify false and IsOpenRecommand true. The
        // four groups below ask whether something is disabled, hence the negation: true from
        // DisableLanguageSwitch hides group C.
        m_SettingGroupH.Active = !CommonDataMgr.IsVerify() && CommonDataMgr.IsOpenRecommand();
        m_SettingGroupC.Active = !UIEntryConfig.DisableLanguageSwitch();
        m_SettingGroupD.Active = !UIEntryConfig.DisablePrivacyPolicySwitch();
        m_SettingGroupE.Active = !UIEntryConfig.DisableTermsOfUseSwitch();
        m_SettingGroupF.Active = !UIEntryConfig.DisableContactUsSwitch();
    }

    private static void OnRecommandClick() => UIRecommendChangePage.ShowRecommandView();

    private static void OpenPage(string page)
    {
        // The time makes the address differ from second to second, so a cache that goes by address
        // does not answer with an old copy. At 100, "page" becomes "page?t=100"; the page must
        // therefore have no query of its own.
        var address = $"{page}?t={DateTime_Ex.NowToTimestampLocal_Second()}";
        APPFunctionJumpManager.S_Instance.JumpWebView(address, "#FFFFFF", "", "", 0, 0, 0, "");
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.ProtocolPage, false);
    }

    /// <summary>
    /// Brings light, label, alignment and knob into the same state. Seconds above zero let the knob
    /// slide; zero puts it in place at once.
    /// </summary>
    private static void DrawSwitch(Button button, bool isOn, Text label, LayoutRect knob, float seconds)
    {
        // The button needs a child named "Light"; the exclamation mark only quiets the compiler
        // and does not guard against a missing one.
        button.Object.Find("Light")!.Active = isOn;
        label.Value = Say(isOn ? "@SwitchOn" : "@SwitchOff");
        label.Align = isOn ? TextAlign.Right : TextAlign.Left;
        var place = isOn ? S_KnobOn : S_KnobOff;
        // Ends a slide that is still running. After two quick clicks the older one could otherwise
        // keep pulling the knob to the wrong end.
        Tween.KillAll(knob.Object);
        if (seconds > 0)
            knob.MoveXTo(place, seconds);
        else
            knob.Position = knob.Position with { X = place };
    }

    /// <summary>
    /// The labels are texts set through Say, so they keep the old language until they are drawn
    /// again.
    /// </summary>
    private void OnSwitchLanguage(int messageId) => DrawSwitches();

    private void DrawSwitches()
    {
        DrawMusic(0);
        DrawSound(0);
    }

    private void DrawMusic(float seconds) => DrawSwitch(m_onSwitchMusic, AudioManager.mIsMusicOn, m_SwitchMusicText, m_MusicONTab, seconds);

    private void DrawSound(float seconds) => DrawSwitch(m_onSwitchSound, AudioManager.mIsSoundOn, m_SwichSoundText, m_SoundONTab, seconds);
}
