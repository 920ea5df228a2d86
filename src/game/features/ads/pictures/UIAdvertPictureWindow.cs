namespace Qel.Brenlo;

/// <summary>A picture advert in a window, which a tap follows. When it closes, the next one of its place gets in line.</summary>
public abstract class UIAdvertPictureWindow : UIBasePopWindowTweenEffect
{
    [Element] private AdvertPicture m_ContentImage = null!;
    [Element] private Button m_SkipButton = null!;

    private AdvertLocation mAdvertLocation = AdvertLocation.StartUp;

    /// <summary>Whether it is a window for the adverts of this place.</summary>
    protected virtual bool IsFor(AdvertLocation location) => true;

    protected override void RegisterButtonEvent()
    {
        m_ContentImage.Object.Get<Button>()!.Clicked += () =>
        {
            m_ContentImage.Follow();
            Close();
        };
        m_SkipButton.Clicked += Close;
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        AdvertDataMgr.S_Instance.AddAdvertPopWindowByConfigure(AdvertDataMgr.S_Instance.GetNextAdvertConfigureModel(mAdvertLocation));
    }

    protected void ShowAdvertImageView(AdvertResponseModel advert)
    {
        mAdvertLocation = advert.location;
        if (IsFor(mAdvertLocation))
            m_ContentImage.Show(advert);
        else
            Close();
    }

    protected void Close() => UIPageManager.HidePopwindow(this);
}
