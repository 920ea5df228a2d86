using Engine;

namespace Corvane;

/// <summary>The app's way to the device layer.</summary>
public static class UnityActivity
{
    /// <summary>The device layer; the program sets it before the app starts.</summary>
    public static IDeviceLayer? current { get; set; }

    /// <summary>Calls a method of a device class that belongs to the app. A call that fails throws.</summary>
    public static void CallJavaClass(string relativePackageNamePath, string methodName, params object?[] parameters)
    {
        var device = current ?? throw new InvalidOperationException("There is no device layer.");
        device.Call($"{Host.AppId}.{relativePackageNamePath}", methodName, parameters);
    }

    /// <summary>The same for the attribution service.</summary>
    public static void CallJavaClass_AppsFlayer(string methodName, params object?[] parameters) =>
        CallJavaClass("AppsFlyer.AppFlayerManager", methodName, parameters);
}
