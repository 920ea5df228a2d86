/*
 * Shows a picture advert of any place, since it keeps the base's IsFor, and adds a corner button
 * to the base's ways of closing.
 */
namespace Qel.Brenlo;

/// <summary>A picture advert over the home page.</summary>
public class UIAdvertNormalTexturePopWindow : UIAdvertPictureWindow
{
    [Element] private Button m_RightTopCloseButton = null!;

    public static UIAdvertNormalTexturePopWindow? ShowAdvertNormalTexturePopWindow(AdvertResponseModel advert)
    {
        var window = UIPageManager.ShowPopWindow<UIAdvertNormalTexturePopWindow>();
        window?.ShowAdvertImageView(advert);
        return window;
    }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_RightTopCloseButton.Clicked += Close;
    }
}
