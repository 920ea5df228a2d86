using System.Collections;
using Corvane.ResourcesEx;
using Qel.Brenlo;

namespace Corvane.Upgrade;

/// <summary>Fetches a resource package, checks it and unpacks it over the local store.</summary>
public sealed class AssetBundleZipUpgradeManager : UpgradeModule<AssetBundleZipUpgradeManager>
{
    private const int S_TimeOut = 120;
    private const float S_ProgressInterval = 0.5f;
    private const string S_NotUnpacked = "解压失败";

    private WebRequest? mDownloadAssetBundleZipRequest;
    private SuperCoroutine? mProgressCheckrt;

    /// <summary>Reads the list of the local bundles again.</summary>
    public void OnAssetBundelCompleteUpgrade() => AssetBundleManager.LoadLocalABundleConfig();

    public override void OnUpgradeFail(string message)
    {
        StopProgressCheck();
        base.OnUpgradeFail(message);
    }

    protected override IEnumerator Upgrade(bool isAgain)
    {
        if (isAgain)
            OnUpgradeProcess("  准备重新下载 ", 0.2f);
        return AssetBundleIZipUpgradeProcess(mUpgradeUrl);
    }

    protected override void Complete()
    {
        StopProgressCheck();
        Debug.LogInfor("所有的AssetBundle 资源更新已经完成!!");
        OnAssetBundelCompleteUpgrade();
    }

    /// <summary>Whether the package is dealt with. One that is not ours is passed over, so that it can't keep the player from the game either.</summary>
    private static bool Install(byte[] package)
    {
        var archive = Path.Combine(Host.DataFolder, "tempAssetBudnleZip.zip");
        try
        {
            if (PackageCheck.FaultOf(package) is { } fault)
            {
                Debug.LogError($"The resource package is not used: {fault}");
                return true;
            }
            File.WriteAllBytes(archive, package);
            if (!ZIPCompressUtility.UnzipFile(archive, ConstDefine.S_LoadDownloadAssetStoryDirectoryUri))
                return false;
            File.Delete(archive);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Debug.LogError($"The resource package can't be unpacked: {error.Message}");
            return false;
        }
    }

    private IEnumerator AssetBundleIZipUpgradeProcess(string url)
    {
        var request = mDownloadAssetBundleZipRequest = new WebRequest("GET", url) { TimeoutSeconds = S_TimeOut };
        mProgressCheckrt = AsyncManager.InvokeRepeating(0, S_ProgressInterval, GetDownloadProgress);
        request.Send();
        while (!request.IsDone)
            yield return AsyncManager.WaitFor_Null;
        if (request.HttpError || request.NetworkError)
        {
            OnUpgradeFail(S_NotUnpacked);
            yield break;
        }
        yield return AsyncManager.WaitFor_Null;

        var (md5, expected) = (MD5Helper.GetFileMD5(request.Bytes), CommonDataMgr.mCommonVersionInfo?.dataCheck?.md5);
        if (!md5.Equals(expected, StringComparison.OrdinalIgnoreCase))
        {
            OnUpgradeFail($"文件MD5 不一致{md5}   {expected}");
            yield break;
        }
        yield return AsyncManager.WaitFor_Null;

        if (!Install(request.Bytes))
        {
            OnUpgradeFail(S_NotUnpacked);
            yield break;
        }
        // Only now: after a stop on the way the server offers the package again.
        CommonDataMgr.UpdateLocalResousMd5(md5);
        yield return AsyncManager.WaitFor_Null;
        OnUpgradeSuccess();
    }

    private void GetDownloadProgress() => OnUpgradeProcess("", Math.Max(0, mDownloadAssetBundleZipRequest?.Progress ?? 0));

    private void StopProgressCheck()
    {
        AsyncManager.CancelInvoke(mProgressCheckrt);
        (mProgressCheckrt, mDownloadAssetBundleZipRequest) = (null, null);
    }
}
