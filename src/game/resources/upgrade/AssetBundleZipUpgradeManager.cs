using System.Collections;
using System.Security.Cryptography;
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

    /// <summary>Whether the last attempt has failed since the disk has no room for the package.</summary>
    public bool IsDiskFull { get; private set; }

    /// <summary>What the last package was that could not be trusted, and by which key.</summary>
    private static string Refused(string md5) =>
        $"{md5} {MD5Helper.GetStingMD5(File.Exists(Host.PackageKey) ? File.ReadAllText(Host.PackageKey) : "")}";

    /// <summary>Whether this package was fetched before and refused. With another key in the app it is worth another try.</summary>
    public static bool IsRefused(string? md5) =>
        md5 is not null && PlayerPrefsManager.GetString(PlayerPrefsKeyDefine.LastRefusedPackage, "") == Refused(md5);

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

    /// <summary>
    /// Whether the package is dealt with. One that is not ours is passed over, so that it can't keep the player from the game either.
    /// </summary>
    private bool Install(byte[] package, string md5)
    {
        try
        {
            if (PackageCheck.FaultOf(package) is { } fault)
            {
                Debug.LogError($"The resource package is not used: {fault}");
                PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.LastRefusedPackage, Refused(md5));
                return true;
            }
            if (!Unpack(package))
                return false;
            // Only now: after a stop on the way the server offers the package again.
            CommonDataMgr.UpdateLocalResousMd5(md5);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Debug.LogError($"The resource package can't be unpacked: {error.Message}");
            return false;
        }
    }

    private bool Unpack(byte[] package)
    {
        var archive = Path.Combine(Host.DataFolder, "tempAssetBudnleZip.zip");
        try
        {
            File.WriteAllBytes(archive, package);
            return ZIPCompressUtility.UnzipFile(archive, ConstDefine.S_LoadDownloadAssetStoryDirectoryUri);
        }
        finally
        {
            IsDiskFull = new DriveInfo(Host.DataFolder).AvailableFreeSpace < package.Length;
            File.Delete(archive);
        }
    }

    private IEnumerator AssetBundleIZipUpgradeProcess(string url)
    {
        IsDiskFull = false;
        var request = new WebRequest("GET", url) { TimeoutSeconds = S_TimeOut };
        mDownloadAssetBundleZipRequest = request;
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

        // An empty file has a digest too, and is refused by it.
        var md5 = Convert.ToHexString(MD5.HashData(request.Bytes));
        var expected = CommonDataMgr.mCommonVersionInfo?.dataCheck?.md5;
        if (!md5.Equals(expected, StringComparison.OrdinalIgnoreCase))
        {
            OnUpgradeFail($"文件MD5 不一致{md5}   {expected}");
            yield break;
        }
        yield return AsyncManager.WaitFor_Null;

        if (!Install(request.Bytes, md5))
        {
            OnUpgradeFail(S_NotUnpacked);
            yield break;
        }
        yield return AsyncManager.WaitFor_Null;
        OnUpgradeSuccess();
    }

    private void GetDownloadProgress() => OnUpgradeProcess("", Math.Max(0, mDownloadAssetBundleZipRequest?.Progress ?? 0));

    private void StopProgressCheck()
    {
        AsyncManager.CancelInvoke(mProgressCheckrt);
        mProgressCheckrt = null;
        mDownloadAssetBundleZipRequest = null;
    }
}
