/*
 * Wraps AssetBundleZipUpgradeManager, which does the download and unpacking, in an upgrade of its
 * own. The steps wait for that module to end and then read its state to choose failure or success.
 * Meanwhile its progress events run through OnUpgradeProcess here and go out as a UI message.
 */
using System.Collections;
using Corvane.Localization;

namespace Corvane.Upgrade;

/// <summary>Has the resource package that the server names installed, and tells the pages how far it is.</summary>
public sealed class AppUpgradeManager : UpgradeModule<AppUpgradeManager>
{
    public override void OnUpgradeProcess(string message, float process)
    {
        base.OnUpgradeProcess(message, process);
        Show(message, process);
    }

    public override void OnUpgradeFail(string message)
    {
        Debug.LogError(message);
        base.OnUpgradeFail(message);
    }

    protected override IEnumerator Upgrade(bool isAgain)
    {
        if (!isAgain)
            Show(LocalizationManager.GetLocalizationByKey("@CheckingUpdatesText"), 0);
        return AppUpgradeProcess(mUpgradeUrl);
    }

    /// <summary>A package may have brought other texts.</summary>
    protected override void Complete()
    {
        ApplicationManager.LogDebug("所有的资源更新完成-- 可以进入游戏 ");
        LocalizationManager.LoadDefaultLocalizationConfig();
        LocalizationManager.ChangeLanguage(LocalizationManager.CurLanguage, true);
        // Looked up after the reload, so the text can come from the new package.
        Show(LocalizationManager.GetLocalizationByKey("@completed"), 1);
    }

    private static void Show(string message, float process) =>
        EventTrigger.TriggerMessage((int)UIEventUsage.NotifyAsssetUpgradeProgressChange, message, process);

    private IEnumerator AppUpgradeProcess(string url)
    {
        yield return AssetBundleZipUpgradeProgress(url);
        // A package that PackageCheck refuses also ends in success there, so it doesn't stop the
        // player here.
        if (AssetBundleZipUpgradeManager.S_Instance.mUpgradeState != UpgradeStateUsage.UpgradeSuccess)
        {
            OnUpgradeFail("资源下载失败");
            yield break;
        }
        OnUpgradeProcess("更新完成", 1);
        OnUpgradeSuccess();
    }

    private IEnumerator AssetBundleZipUpgradeProgress(string url)
    {
        var zip = AssetBundleZipUpgradeManager.S_Instance;
        zip.OnUpgradeProcessEvent += OnUpgradeProcess;
        // Only a failed run with the same address is repeated; a new address after a failure
        // begins afresh.
        var isAgain = zip.mUpgradeState == UpgradeStateUsage.UpgradeFail && zip.mUpgradeUrl == url;
        yield return isAgain ? zip.OnReBeginUpgrade() : zip.OnBeginUpgrade(url);
        // The module is shared between runs; a handler left on it would report each later progress
        // twice.
        zip.OnUpgradeProcessEvent -= OnUpgradeProcess;
    }
}
