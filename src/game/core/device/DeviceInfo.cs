namespace Qel.Brenlo;

/// <summary>Facts about the device.</summary>
[OfDevice]
public static class DeviceInfo
{
    /// <summary>The kind of network that the device reported.</summary>
    public static string DeviceNetwork { get; set; } = "";

    /// <summary>The dialling code that the phone pages start with.</summary>
    public static string CountryCode { get; set; } = "";

    /// <summary>The advertising identifier, sent with every request.</summary>
    public static string GetIosIdfa() => UnityActivity.current.Call<string>("GetIdfa");

    public static string GetAAID() => AppPlatformManager.Current.Call<string>("getAAID");

    /// <summary>No check is made: every device counts as real.</summary>
    public static void CheckSimulator() => ApplicationManager.SimulatorCheckResult = "";

    public static void GetAttribution() => Debug.LogInfor("-------------------GetAttribution");

    public static void GetDeviceNetWork() { }
}
