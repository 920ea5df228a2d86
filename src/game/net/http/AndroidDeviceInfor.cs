namespace Qel.Brenlo;

/// <summary>What the phone says about itself; the names are those of its JSON answer.</summary>
public class AndroidDeviceInfor
{
    public int mTelMcc; // the cell of the phone: country, network, cell and area
    public int mTelMnc;
    public int mTelCid;
    public int mTelLac;
    public int mStrength; // of the signal
    public bool mIsLate; // whether there is a position
    public string? mlocaX;
    public string? mlocaY;
    public int multiApp;
    public int emulatorApp;
    public string? cpuName;
    public string? phoneModel;
    public string? productName;
    public string? motherBoard;
    public string? hardware;
    public string? basebandVersion;
    public string? serialNumber;
    public string? firmware;
    public string? deviceName;
    public string? deviceId;
    public string? developCode;
    public string? deviceInfo;
    public string? manufacturer;
    public string? brand;
    public string? osVersion;
    public string? sdkVersion;
    public string? cpuAbi;
    public string? bluetoothMac;
    public string? ssid;
    public string? bssid;
    public string? wifiMac;
    public string? sensor;
    public string? netType;
    public string? ip;
    public string? imei;
    public string? telMsin;
}
