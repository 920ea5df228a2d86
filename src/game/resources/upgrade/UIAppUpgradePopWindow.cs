using Corvane.Localization;
using Qel.Brenlo;

namespace Corvane.Upgrade;

/// <summary>Asks the player to install a newer app. When he must, the window never closes.</summary>
public class UIAppUpgradePopWindow : UIBasePopWindowTweenEffect
{
    [Element] private Text m_Content = null!;
    [Element] private Button m_OnQuitOrLater = null!;
    [Element] private Text m_QuitOrLaterText = null!;
    [Element] private Button m_OnUpdate = null!;
    [Element] private GradientPro m_titleText = null!;

    private bool mIsForceUpgrade;

    /// <summary>When an optional upgrade was last offered, in UTC seconds.</summary>
    public static long mLastShowNoForeUpgradeTime => PlayerPrefsManager.GetLong(PlayerPrefsKeyDefine.LastShowNotForceUpdateTime, 0);

    private static long Now => Clock.Provider.GetUtcNow().ToUnixTimeSeconds();

    /// <summary>An optional upgrade is offered again only after a while.</summary>
    public static bool CheckIfCanShowUpgradePopWindow(bool isNeedForceUpgrade) =>
        isNeedForceUpgrade || CommonDataMgr.mCommonVersionInfo is not { } info || Now - mLastShowNoForeUpgradeTime >= info.interval;

    public static UIAppUpgradePopWindow? GetUIAppUpgradePopWindow(bool isNeedForceUpgrade)
    {
        var window = UIPageManager.ShowPopWindow<UIAppUpgradePopWindow>();
        window?.ShowAppVersionUpgradeView(isNeedForceUpgrade);
        return window;
    }

    public void ShowAppVersionUpgradeView(bool isNeedForceUpgrade)
    {
        mIsForceUpgrade = isNeedForceUpgrade;
        if (!isNeedForceUpgrade)
            RecordOffer();
        m_Content.Value = CommonDataMgr.mCommonVersionInfo?.description ?? "";
        m_titleText.mTargetText!.Value = CommonDataMgr.mCommonVersionInfo?.title ?? "";
        m_QuitOrLaterText.Value = LocalizationManager.GetLocalizationByKey(isNeedForceUpgrade ? "@Quit" : "@Later");
    }

    /// <summary>Notes that an optional upgrade is being offered.</summary>
    internal static void RecordOffer() => PlayerPrefsManager.SetLong(PlayerPrefsKeyDefine.LastShowNotForceUpdateTime, Now);

    /// <summary>Leads to the store's page; the prompt is still there when the player comes back.</summary>
    internal static void OnUpdateClick()
    {
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseAppUpgradeOperate, true);
        if (Uri.TryCreate(CommonDataMgr.mCommonVersionInfo?.url, UriKind.Absolute, out var page) && page.Scheme is "http" or "https")
            Host.OpenUrl(page.AbsoluteUri);
    }

    protected override void RegisterButtonEvent()
    {
        m_OnQuitOrLater.Clicked += OnQuitOrLaterClick;
        m_OnUpdate.Clicked += OnUpdateClick;
    }

    private void OnQuitOrLaterClick()
    {
        if (mIsForceUpgrade)
        {
            Host.Quit();
            return;
        }
        HidePopWindow();
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseAppUpgradeOperate, false);
    }
}
