using System.Diagnostics.CodeAnalysis;

namespace Corvane;

/// <summary>The app's way to the device layer.</summary>
public static class UnityActivity
{
    private static IDeviceLayer? s_Current;

    /// <summary>The phone's activity; the program sets it before the app starts.</summary>
    [AllowNull]
    public static IDeviceLayer current
    {
        get => s_Current ?? throw new InvalidOperationException("There is no device layer.");
        set => s_Current = value;
    }

    /// <summary>Calls a method of a device class that belongs to the app.</summary>
    public static void CallJavaClass(string relativePackageNamePath, string methodName, params object?[] parameters) =>
        current.CallClass($"{Host.AppId}.{relativePackageNamePath}", methodName, parameters);

    /// <summary>The same with a result.</summary>
    public static T CallJavaClass_Ret<T>(string relativePackageNamePath, string methodName, params object?[] parameters) =>
        (T)current.CallClass($"{Host.AppId}.{relativePackageNamePath}", methodName, parameters)!;

    /// <summary>Calls a method of the attribution service.</summary>
    public static void CallJavaClass_AppsFlayer(string methodName, params object?[] parameters) =>
        CallJavaClass("AppsFlyer.AppFlayerManager", methodName, parameters);
}
