using System.Collections;
using System.Globalization;
using Engine;

namespace Device;

/// <summary>A sample advert: whoever watches it for five seconds has earned the reward, however it ends then.</summary>
internal sealed class AdvertScreen
{
    private const int Seconds = 5;

    private readonly Phone phone;
    private readonly Action<bool> ended;
    private readonly SceneObject screen;
    private readonly Routine? playing;
    private bool isEarned;

    private AdvertScreen(Phone phone, Action<bool> ended, Action? clicked)
    {
        this.phone = phone;
        this.ended = ended;
        screen = phone.Screen.Cover("Prefabs/Device/PhoneAdvert", End);
        var adverts = screen.FindBelow("Adverts")!.Children;
        adverts[phone.ShownAdverts++ % adverts.Count].Active = true;
        var bar = screen.FindBelow("Watched")!.Get<Image>()!;
        Tween.To(bar, () => bar.FillAmount, share => bar.FillAmount = (float)share, 1, Seconds).By(Ease.Linear);
        PhoneScreen.OnClick(screen, "Close", End);
        PhoneScreen.OnClick(screen, "Open", () =>
        {
            End();
            clicked?.Invoke();
        });
        playing = phone.Screen.StartRoutine(Play());
    }

    /// <summary>Tells at its end whether the reward was earned, and of a click behind that.</summary>
    public static void Show(Phone phone, Action<bool> ended, Action? clicked) => _ = new AdvertScreen(phone, ended, clicked);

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
        // Before, whoever followed the advert would have lost his reward.
        screen.FindBelow("Open")!.Active = true;
        yield return Wait.Seconds(2);
        End();
    }

    /// <summary>The app hears of one end only.</summary>
    private void End()
    {
        playing?.Stop();
        phone.Screen.Uncover(screen);
        ended(isEarned);
    }
}
