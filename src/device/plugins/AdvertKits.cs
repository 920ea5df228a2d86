using Qel.Protocol;

namespace Device;

/// <summary>The switches of the engine's own advert kit.</summary>
public sealed class UnityBuildInPluginManager : Plugin
{
    public bool IsOpenUnityAds() => Phone.Settings.Adverts.Contains((int)AdvertType.Unity);

    public bool IsTestUnityAdMode() => !Phone.Settings.Production;
}

/// <summary>The switches of the second kit inside the app.</summary>
public sealed class PangleBuildInPluginManager : Plugin
{
    public bool IsOpenPangleAds() => Phone.Settings.Adverts.Contains((int)AdvertType.Pangle);

    public bool IsTestPangleAdMode() => !Phone.Settings.Production;
}
