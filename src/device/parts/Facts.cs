using Corvane;
using Engine;

namespace Device;

/// <summary>What the phone tells about itself: nothing of the computer it runs on.</summary>
public sealed class Facts : Part
{
    /// <summary>Reports a strip that is cut out of the screen.</summary>
    public void StartScreenAdapation()
    {
        if (Phone.Settings.Notch > 0)
            Phone.Send("ScreenAdaptation", $"0|{Phone.Settings.Notch}");
    }

    public string getVersionName() => Host.Version;

    public bool IsShowUnityDebug() => Phone.Settings.Debug;

    public bool GetIsProVersion() => Phone.Settings.Production;

    /// <summary>The advertising identifier; it can't be led back to the device's own.</summary>
    public string GetIdfa() => MD5Helper.GetStingMD5("advertising" + Host.DeviceId);

    public string getAAID() => GetIdfa();

    public int GetAndroidChannelid() => Phone.Settings.Channel;

    /// <summary>Empty: this phone gives away no facts.</summary>
    public string GetDeviceInfor() => "";

    public void hideSoftKeyboard() { }
}
