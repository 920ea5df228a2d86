using System.Collections;
using System.Globalization;
using Engine;

namespace Device;

/// <summary>A sample advert: whoever watches it for five seconds has earned the reward.</summary>
internal sealed class AdvertScreen : Component
{
    private const int Seconds = 5;

    private SceneObject screen = null!;
    private Phone phone = null!;
    private int type;

    public static void Show(int type, Phone phone)
    {
        var screen = PhoneScreen.Open("Prefabs/Device/PhoneAdvert");
        var advert = screen.Add<AdvertScreen>();
        (advert.screen, advert.phone, advert.type) = (screen, phone, type);
        PhoneScreen.OnClick(screen, "Close", () => advert.End("OnRewardADLoadClose"));
        PhoneScreen.OnClick(screen, "Open", () => advert.End("OnRewardClickAd"));
        advert.StartRoutine(advert.Play());
    }

    private IEnumerator Play()
    {
        for (var left = Seconds; left > 0; left--)
        {
            PhoneScreen.Write(screen, "Left", Phone.Say("@Device_AdvertLeft", left.ToString(CultureInfo.InvariantCulture)));
            yield return Wait.Seconds(1);
            if (phone.Decided("ShowRewardAd") is Decision.No or Decision.Fail)
                End("OnRewardADLoadClose");
        }
        PhoneScreen.Write(screen, "Left", Phone.Say("@Device_AdvertDone"));
        yield return Wait.Seconds(1);
        End("OnRewardADComplete");
    }

    /// <summary>The app hears of one end only.</summary>
    private void End(string message)
    {
        StopRoutines();
        screen.Destroy();
        phone.Send(message, $"{type}");
    }
}
