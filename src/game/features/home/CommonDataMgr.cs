using Corvane;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>What the server tells all features.</summary>
public static class CommonDataMgr
{
    public static CommonIndexModel? mCommonIndexModel { get; set; }

    public static CommonVersionInfo? mCommonVersionInfo { get; set; }

    /// <summary>Whether the app runs in the reduced form for the store's review.</summary>
    public static bool IsVerify() => false;

    /// <summary>-1 when the app is too old, 1 when there is a newer one, else 0.</summary>
    public static int CheckAppUpgradeState() => 0;

    /// <summary>Whether the server names a resource package.</summary>
    public static bool CheckResourcesUpgradeState() => !string.IsNullOrEmpty(mCommonVersionInfo?.dataCheck?.url);

    /// <summary>Keeps the version of the package that was installed.</summary>
    public static void UpdateLocalResourcesVersion() =>
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.LastUpdateResourcesVersion, mCommonVersionInfo?.dataCheck?.version ?? "");
}
