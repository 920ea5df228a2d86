using Corvane.UI;
using Engine;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>A start-up picture as a window over the whole screen, for five seconds.</summary>
public class UIAdvertFullScreenPopWindow : UIBasePopWindow
{
    [Element] private AdvertPicture m_ContentImage = null!;
    [Element] private Button m_SkipButton = null!;
    [Element] private Button m_CloseButton = null!;
    [Element] private SkipCountdown m_TimeText = null!;

    private AdvertLocation mAdvertLocation = AdvertLocation.StartUp;

    public static UIAdvertFullScreenPopWindow? ShowAdvertFullScreenPopWindow(AdvertResponseModel advert)
    {
        var window = UIPageManager.ShowPopWindow<UIAdvertFullScreenPopWindow>(NameDefine.UIAdvertFullScreenPopWindowName, PathDefine.UIAdvertFullScreenPopWindowPath);
        window?.ShowFullScreenAdvertImageView(advert);
        return window;
    }

    protected override void RegisterButtonEvent()
    {
        m_ContentImage.Object.Get<Button>()!.Clicked += () =>
        {
            m_ContentImage.Follow();
            Close();
        };
        m_SkipButton.Clicked += Close;
        m_CloseButton.Clicked += Close;
        m_TimeText.Ended += Close;
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        AdvertDataMgr.S_Instance.AddAdvertPopWindowByConfigure(AdvertDataMgr.S_Instance.GetNextAdvertConfigureModel(mAdvertLocation));
    }

    private void ShowFullScreenAdvertImageView(AdvertResponseModel advert)
    {
        mAdvertLocation = advert.location;
        if (mAdvertLocation == AdvertLocation.StartUp)
            m_ContentImage.Show(advert);
        else
            Close();
    }

    private void Close() => UIPageManager.HidePopwindow(this);
}
