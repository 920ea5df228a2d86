using Corvane;
using Engine;
using Qel.Brenlo;

namespace Device;

public sealed partial class Phone
{
    /// <summary>Seconds after the start at which the phone knows where notifications for it go.</summary>
    private const float PushTokenTime = 3;

    /// <summary>
    /// Starts the app on a phone whose frames the loop runs; what the engine's host knows of the machine must be set.
    /// On a desktop the phone may open the browser, the file dialog and the loudspeaker.
    /// </summary>
    public static Phone Start(GameLoop loop, bool isOnDesktop = false)
    {
        var phone = new Phone(loop, isOnDesktop);
        UnityActivity.current = phone;
        AppIAPManager.Store = phone.Store;
        var adverts = (Adverts)phone.calls[nameof(Adverts.LoadRewardAd)].Part;
        UnityAdParser.Kit = new EngineAdKit(phone, adverts);
        PangleAdParser.Kit = new PangleKit(phone, adverts);
        if (isOnDesktop)
            SoundDevice.Open();
        StartScene.Open();
        phone.Later(PushTokenTime, () => phone.Send("GetOrReflushPushToken", $"test-{Host.DeviceId}"));
        return phone;
    }
}
