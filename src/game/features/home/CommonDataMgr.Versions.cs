using Corvane.Upgrade;

namespace Qel.Brenlo;

/// <summary>The mask that switches features, the review mode, and the versions of app, resources and terms.</summary>
public static partial class CommonDataMgr
{
    private const int S_ReviewBit = 1;
    private const int S_RedeemStoreClosedBit = 2;
    private const int S_RecommendBit = 3;
    private const int S_MyPrizesNoAdvertBit = 2;

    [OfDevice]
    private static long _goBit;

    /// <summary>The last answer about versions; none until one arrives.</summary>
    [field: OfDevice]
    public static CommonVersionInfo? mCommonVersionInfo { get; set; }

    /// <summary>The feature mask. A mask of 0 says nothing: the last other one, perhaps of an earlier run, stays in effect.</summary>
    public static long GoBit
    {
        get => _goBit != 0 ? _goBit : _goBit = AppNetResponseCacheManager.GetCache_Gobit(out _);
        set
        {
            if (value != 0)
                AppNetResponseCacheManager.Update_GoBit(value);
            _goBit = value;
        }
    }

    /// <summary>Review mode: the app runs in a reduced form for the store. So it does until it has ever received a mask.</summary>
    public static bool IsVerify() => GoBit == 0 || IsGoBit(S_ReviewBit);

    public static bool IsRedeemStoreClose() => IsGoBit(S_RedeemStoreClosedBit);

    /// <summary>Whether the settings recommend other apps.</summary>
    public static bool IsOpenRecommand() => IsGoBit(S_RecommendBit);

    /// <summary>Whether the list of prizes asks for no adverts.</summary>
    public static bool IsDisableMyPrizeAdvert() => IsBit(mCommonVersionInfo?.goBitEx ?? 0, S_MyPrizesNoAdvertBit);

    /// <summary>Whether an advert is shielded from a place: the two masks share a bit.</summary>
    public static bool IsOnePurchasePlayAd(int shieldBit, long isOpen) => (isOpen & shieldBit) != 0;

    /// <summary>A version as a number that compares: each part has two digits, so 1.2.3 is 1020300. One that can't be read is 0.</summary>
    public static long GetAppVersionValue(string? appVersion)
    {
        if (string.IsNullOrEmpty(appVersion))
            return 0;
        var value = 0L;
        var power = 0;
        foreach (var part in appVersion.Split('.').Reverse())
        {
            if (!int.TryParse(part, out var number))
            {
                ApplicationManager.LogDebug("GetAppVersionValue Error   " + appVersion);
                return 0;
            }
            power += 2;
            value += number * (long)MathF.Pow(10, power);
        }
        return value;
    }

    /// <summary>Takes an answer about versions over, or none after a failure, and tells everybody that the check is done.</summary>
    public static void SaveCommonVersion(ResponseModelOfCommonVersionInfo? reply)
    {
        if (reply is not null)
        {
            mCommonVersionInfo = reply.data;
            if (reply.data is { } info)
                GoBit = info.goBit;
            ApplicationManager.LogDebug("是否是审核模式： " + IsVerify());
        }
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetAppVertion);
    }

    /// <summary>-1 when the app is too old, 1 when there is a newer one, else 0.</summary>
    public static int CheckAppUpgradeState()
    {
        var own = ApplicationManager.mAppVersion;
        var forced = mCommonVersionInfo?.forceVersion;
        var newest = mCommonVersionInfo?.version;
        var ownValue = GetAppVersionValue(own);
        var forcedValue = GetAppVersionValue(forced);
        var newestValue = GetAppVersionValue(newest);
        ApplicationManager.LogDebug($"AppVersion={own}  强制版本{forced}   最新版本{newest}  {ownValue} {forcedValue} {newestValue}");
        return ownValue < forcedValue ? -1 : ownValue < newestValue ? 1 : 0;
    }

    /// <summary>Whether the server names a resource package that is worth fetching.</summary>
    public static bool CheckResourcesUpgradeState()
    {
        var package = mCommonVersionInfo?.dataCheck;
        ApplicationManager.LogDebug("资源更新地址 " + package?.url);
        return !string.IsNullOrEmpty(package?.url) && !AssetBundleZipUpgradeManager.IsRefused(package.md5);
    }

    /// <summary>Keeps the version of the package that was installed.</summary>
    public static void UpdateLocalResourcesVersion() =>
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.LastUpdateResourcesVersion, mCommonVersionInfo?.dataCheck?.version ?? "");

    public static void UpdateLocalResousMd5(string md5) => PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.LastUpdateResourcesMd5, md5);

    /// <summary>Keeps the version of the terms that the player has agreed to.</summary>
    public static void TryUpdateLocalProtocloVersion()
    {
        var version = mCommonVersionInfo?.protocolVersion ?? "";
        if (ApplicationManager.mAppProtocolVersion != version)
            PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.LastUpdateProtocalVersion, version);
    }

    /// <summary>Whether the mask has the bit; without a mask it has none.</summary>
    internal static bool IsGoBit(int bit) => IsBit(GoBit, bit);

    private static bool IsBit(long mask, int bit) => (mask >> bit & 1) == 1;
}
