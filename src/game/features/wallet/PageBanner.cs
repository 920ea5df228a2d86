namespace Qel.Brenlo;

/// <summary>The picture advert of the wallet or the withdraw page. It is asked for once in the life of its page.</summary>
internal sealed class PageBanner
{
    private const float S_Width = 691;
    private const int S_Position = 1;

    private readonly AdvertLocation mLocation;
    private readonly Button mPanel;
    private readonly NetImage mImage;
    private readonly Action<float>? mShown;
    private AdvertResponseModel? mAdvert;
    private bool mIsErrorResponse;

    /// <summary>The action hears the banner's height once it shows.</summary>
    public PageBanner(AdvertLocation location, Button panel, NetImage image, Action<float>? shown = null)
    {
        mLocation = location;
        mPanel = panel;
        mImage = image;
        mShown = shown;
        panel.Clicked += OnClick;
        if (!CommonDataMgr.IsVerify())
            WatchAdvertModuleManager.RequestGetUIPageAdvert(location, false);
    }

    /// <summary>Any answer is a reason to look: the banner's own may have come while the page was hidden.</summary>
    public void OnResponseGetAdvertConfigure(int messageId, AdvertLocation location,
        ResponseModelOfListOfAdvertResponseModel? reply, HttpErrorResponse? error)
    {
        if (location == mLocation)
            mIsErrorResponse = error is not null;
        if (mIsErrorResponse || AdvertDataMgr.S_Instance.GetLocaltion_PositionAd(mLocation, S_Position) is not { } advert)
            return;
        mAdvert = advert;
        AdvertPicture.ShowTitle(mImage.Object, advert);
        mImage.SetSpriteFromUrl(advert.adUrl, (isLoaded, picture) =>
        {
            if (!isLoaded || picture is not { Size.X: > 0 } || !mImage.Alive())
                return;
            mImage.Rect.TakeShapeOf(picture, S_Width);
            mPanel.Rect.SetSizeDataXY(S_Width, advert.height);
            mPanel.Object.Active = true;
            mShown?.Invoke(advert.height);
        });
    }

    /// <summary>The page ends; the next one asks anew.</summary>
    public void Forget() => AdvertDataMgr.S_Instance.RemoveNormalAd(mLocation);

    private void OnClick()
    {
        if (mAdvert is { } advert)
            APPFunctionJumpManager.JumpTo(advert.clickType, advert.clickValue);
    }
}
