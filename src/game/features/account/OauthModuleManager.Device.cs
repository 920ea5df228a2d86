namespace Qel.Brenlo;

/// <summary>What a login says about the phone that it comes from.</summary>
public static partial class OauthModuleManager
{
    /// <summary>Asks the phone about itself until it has answered once.</summary>
    public static void GetAndroidDeviceInfor()
    {
        if (mAndroidDeviceInfor is not null)
            return;
        var facts = UnityActivity.current.Call<string>("GetDeviceInfor");
        mAndroidDeviceInfor = SerializeManager.DeserializeObject<AndroidDeviceInfor>(facts);
    }

    /// <summary>Adds what the phone says about itself. Facts that it keeps to itself are left out.</summary>
    public static void SetAndroidDeviceInfor(Dictionary<string, string> query)
    {
        GetAndroidDeviceInfor();
        if (mAndroidDeviceInfor is not { } facts)
            return;
        foreach (var (name, text) in Named(facts))
            if (!string.IsNullOrEmpty(text))
                query[name] = text;
        if (facts.mIsLate)
            query["telGps"] = $"{facts.mlocaX},{facts.mlocaY}";
    }

    private static (string Name, string? Text)[] Named(AndroidDeviceInfor facts) =>
    [
        ("telLac", $"{facts.mTelLac}"),
        ("telMcc", $"{facts.mTelMcc}"),
        ("telMnc", $"{facts.mTelMnc}"),
        ("telCid", $"{facts.mTelCid}"),
        ("telStrength", $"{facts.mStrength}"),
        (nameof(facts.multiApp), $"{facts.multiApp}"),
        (nameof(facts.emulatorApp), $"{facts.emulatorApp}"),
        (nameof(facts.cpuName), facts.cpuName),
        (nameof(facts.phoneModel), facts.phoneModel),
        (nameof(facts.productName), facts.productName),
        (nameof(facts.motherBoard), facts.motherBoard),
        (nameof(facts.basebandVersion), facts.basebandVersion),
        (nameof(facts.serialNumber), facts.serialNumber),
        (nameof(facts.firmware), facts.firmware),
        (nameof(facts.deviceName), facts.deviceName),
        (nameof(facts.deviceId), facts.deviceId),
        (nameof(facts.developCode), facts.developCode),
        (nameof(facts.deviceInfo), facts.deviceInfo),
        (nameof(facts.manufacturer), facts.manufacturer),
        (nameof(facts.brand), facts.brand),
        (nameof(facts.osVersion), facts.osVersion),
        (nameof(facts.sdkVersion), facts.sdkVersion),
        (nameof(facts.cpuAbi), facts.cpuAbi),
        (nameof(facts.bluetoothMac), facts.bluetoothMac),
        (nameof(facts.ssid), facts.ssid),
        (nameof(facts.bssid), facts.bssid),
        (nameof(facts.wifiMac), facts.wifiMac),
        (nameof(facts.sensor), facts.sensor),
        (nameof(facts.netType), facts.netType),
        (nameof(facts.ip), facts.ip),
        (nameof(facts.imei), facts.imei),
        (nameof(facts.telMsin), facts.telMsin),
    ];
}
