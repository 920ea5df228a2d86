using System.Collections;
using System.Globalization;
using Engine;

namespace Device;

/// <summary>A sample advert: whoever watches it for five seconds has earned the reward, however it ends then.</summary>
internal sealed class AdvertScreen
{
    private const int Seconds = 5;

    private readonly Phone phone;
    private readonly int type;
    private readonly SceneObject screen;
    private readonly Routine? playing;
    private bool isEarned;

    private AdvertScreen(int type, Phone phone)
    {
        (this.phone, this.type) = (phone, type);
        screen = phone.Screen.Cover("Prefabs/Device/PhoneAdvert", End);
        PhoneScreen.OnClick(screen, "Close", End);
        PhoneScreen.OnClick(screen, "Open", () =>
        {
            End();
            phone.Send("OnRewardClickAd", $"{type}");
        });
        playing = phone.Screen.StartRoutine(Play());
    }

    public static void Show(int type, Phone phone) => _ = new AdvertScreen(type, phone);

    private IEnumerator Play()
    {
        for (var left = Seconds; left > 0; left--)
        {
            PhoneScreen.Write(screen, "Left", Phone.Say("@Device_AdvertLeft", left.ToString(CultureInfo.InvariantCulture)));
            yield return Wait.Seconds(1);
            if (phone.Decided(nameof(Adverts.ShowRewardAd)) is Decision.No or Decision.Fail)
            {
                End();
                yield break;
            }
        }
        isEarned = true;
        PhoneScreen.Write(screen, "Left", Phone.Say("@Device_AdvertDone"));
        yield return Wait.Seconds(1);
        End();
    }

    /// <summary>The app hears of one end only.</summary>
    private void End()
    {
        playing?.Stop();
        phone.Screen.Uncover(screen);
        phone.Send(isEarned ? "OnRewardADComplete" : "OnRewardADLoadClose", $"{type}");
    }
}
