namespace Qel.Brenlo;

/// <summary>On the network icon of the top bar: looks every ten seconds whether the device is online.</summary>
[OfDevice]
public class DeviceNetworkManager : Component
{
    private const string DeviceNetwork = "DeviceNetwork";
    private const float S_FirstUpdate = 1, S_UpdateInterval = 10;

    private float mNextUpdateTime;

    /// <summary>The device class that answers <see cref="CallStatic"/>.</summary>
    public static string? javaObject { get; private set; }

    /// <summary>0 not reachable, 1 mobile data, 2 local network.</summary>
    public int currentNetType { get; private set; }

    /// <summary>-2 without a network.</summary>
    public int singalStrength { get; private set; } = -1;

    public int CurrentNetType => currentNetType;

    public int SignalStrength => singalStrength;

    public void InitJavaObject(string className) => javaObject = className;

    /// <summary>Without a network the last kind is kept.</summary>
    public void UpdateNetworkStatus()
    {
        var reachability = Host.Reachability();
        singalStrength = reachability == 0 ? -2 : -1;
        if (reachability != 0)
            currentNetType = reachability;
    }

    /// <summary>The number that a method of the device class gives; -1 when it fails.</summary>
    public int CallStatic(string methodName, params object?[] args)
    {
        try
        {
            return UnityActivity.CallJavaClass_Ret<int>(javaObject ?? DeviceNetwork, methodName, args);
        }
        catch (Exception error)
        {
            Debug.LogError(error.Message);
            return -1;
        }
    }

    public int GetWifiSignalStrength() => -1;

    public int GetTeleSignalStrength() => -1;

    protected override void OnStart()
    {
        InitJavaObject(DeviceNetwork);
        mNextUpdateTime = Clock.Time + S_FirstUpdate;
    }

    // No routine: it would end for good when the top bar is hidden for the first time.
    protected override void OnFrame()
    {
        if (Clock.Time < mNextUpdateTime)
            return;
        mNextUpdateTime = Clock.Time + S_UpdateInterval;
        UpdateNetworkStatus();
    }
}
