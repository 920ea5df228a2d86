using Corvane.UI;
using Engine;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>A picture advert over the home page. When it closes, the next one of its place gets in line.</summary>
public class UIAdvertNormalTexturePopWindow : UIBasePopWindowTweenEffect
{
    [Element] private AdvertPicture m_ContentImage = null!;
    [Element] private Button m_SkipButton = null!;
    [Element] private Button m_RightTopCloseButton = null!;

    private AdvertLocation mAdvertLocation = AdvertLocation.StartUp;

    public static UIAdvertNormalTexturePopWindow? ShowAdvertNormalTexturePopWindow(AdvertResponseModel advert)
    {
        var window = UIPageManager.ShowPopWindow<UIAdvertNormalTexturePopWindow>(NameDefine.UIAdvertNormalTexturePopWindowName, PathDefine.UIAdvertNormalTexturePopWindowPath);
        window?.ShowAdvertImageView(advert);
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
        m_RightTopCloseButton.Clicked += Close;
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        AdvertDataMgr.S_Instance.AddAdvertPopWindowByConfigure(AdvertDataMgr.S_Instance.GetNextAdvertConfigureModel(mAdvertLocation));
    }

    private void ShowAdvertImageView(AdvertResponseModel advert)
    {
        mAdvertLocation = advert.location;
        m_ContentImage.Show(advert);
    }

    private void Close() => UIPageManager.HidePopwindow(this);
}
