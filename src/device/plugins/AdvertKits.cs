namespace Device;

/// <summary>The engine's own advert kit, which is switched off.</summary>
public sealed class UnityBuildInPluginManager : Plugin
{
    public bool IsOpenUnityAds() => false;

    public bool IsTestUnityAdMode() => true;
}

/// <summary>A second kit inside the app, switched off too.</summary>
public sealed class PangleBuildInPluginManager : Plugin
{
    public bool IsOpenPangleAds() => false;

    public bool IsTestPangleAdMode() => true;
}
