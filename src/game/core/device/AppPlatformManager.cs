namespace Corvane;

public enum AppPlatformEnum
{
    Android = 0,
    IOS = 1,
    Windows64 = 2,
    Mac = 3,
}

/// <summary>The platform the app runs on, and the folders of the platforms' asset bundles.</summary>
public static class AppPlatformManager
{
    /// <summary>The phone's activity.</summary>
    public static IDeviceLayer Current => UnityActivity.current;

    public static string GetPlatformFolderName(AppPlatformEnum platform)
    {
        if (Enum.IsDefined(platform))
            return platform == AppPlatformEnum.IOS ? "Ios" : platform.ToString();
        Debug.LogError("没有定义的类型 " + platform);
        return "UnKnow";
    }

    /// <summary>The folder of the running platform: the app is always one for Android.</summary>
    public static string GetRuntimePlatformFolderName() => GetPlatformFolderName(AppPlatformEnum.Android);
}
