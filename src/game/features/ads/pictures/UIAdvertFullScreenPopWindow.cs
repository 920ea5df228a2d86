/*
 * Shows a start-up advert over the whole screen until a tap on the picture or a button, or the end
 * of the countdown, closes it.
 */
namespace Qel.Brenlo;

/// <summary>A start-up picture as a window over the whole screen, for five seconds.</summary>
public class UIAdvertFullScreenPopWindow : UIAdvertPictureWindow
{
    [Element] private Button m_CloseButton = null!;
    [Element] private SkipCountdown m_TimeText = null!;

    public static UIAdvertFullScreenPopWindow? ShowAdvertFullScreenPopWindow(AdvertResponseModel advert)
    {
        var window = UIPageManager.ShowPopWindow<UIAdvertFullScreenPopWindow>();
        // An advert of another place closes the window at once, so the caller may get one that is
        // already closing.
        window?.ShowAdvertImageView(advert);
        return window;
    }

    protected override bool IsFor(AdvertLocation location) => location == AdvertLocation.StartUp;

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_CloseButton.Clicked += Close;
        m_TimeText.Ended += Close;
    }
}
