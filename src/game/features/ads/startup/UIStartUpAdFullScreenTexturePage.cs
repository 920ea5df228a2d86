/*
 * Opens the page, takes the advert over and shows its picture only if its location is StartUp. The
 * skip button, the end of the countdown and a press on the picture all lead to Close; the press
 * follows the link first.
 */
namespace Qel.Brenlo;

/// <summary>Shows a picture advert before the login page, for five seconds.</summary>
public class UIStartUpAdFullScreenTexturePage : UIStartUpAdPage
{
    [Element] private AdvertPicture m_ContentImage = null!;
    [Element] private Button m_SkipButton = null!;
    [Element] private SkipCountdown m_TimeText = null!;

    public static UIStartUpAdFullScreenTexturePage? ShowUIAdvertFullScreenTextureAdPage(AdvertResponseModel advert, Action completeCallback)
    {
        var page = UIPageManager.OpenChangePage<UIStartUpAdFullScreenTexturePage>();
        page?.ShowFullScreenAdvertImageView(advert, completeCallback);
        return page;
    }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_ContentImage.Object.Get<Button>()!.Clicked += Follow;
        m_SkipButton.Clicked += Close;
        m_TimeText.Ended += Close;
    }

    private void ShowFullScreenAdvertImageView(AdvertResponseModel advert, Action completeCallback)
    {
        // Begin stores the callback that runs when the page hides, so it has to come before the
        // Close below.
        Begin(advert, completeCallback);
        if (advert.location == AdvertLocation.StartUp)
            m_ContentImage.Show(advert);
        else
            Close();
    }
}
