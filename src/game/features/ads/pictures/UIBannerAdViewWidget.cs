using System.Numerics;

namespace Qel.Brenlo;

/// <summary>
/// A strip for the advert of a page. It takes no room until its owner, told that the picture has come, shows it; taps go to the owner too.
/// </summary>
public class UIBannerAdViewWidget : UIHeightLayoutBaseSubWidget
{
    [Element] private Button m_AdArea = null!;

    private ClickType mAdClickType;
    private string mAdClickValue = "";
    private AdvertLocation mLocation = AdvertLocation.None;

    /// <summary>The slot whose advert it shows, if it matters.</summary>
    private int? mPosition;
    private Action<ClickType, string>? mOnClickCallback;
    private Action<bool>? mOnLoadAdCallback;
    private Vector2 mInitialedSize;

    /// <summary>Whether it takes its advert from the server's answers.</summary>
    private bool mIsRequesttingAdverData = true;

    private bool mIsPositionImportent => mPosition is not null;

    /// <summary>The page's banner, made when it has none.</summary>
    public static UIBannerAdViewWidget? GetBannerAdView(UIBasePage page, SceneObject parent) =>
        UIPageManager.GetOrCreateWidgetInstance<UIBannerAdViewWidget>(
            NameDefine.UIBannerAdViewWidgetName, PathDefine.UIBannerAdViewWidgetPath, page, parent);

    /// <summary>
    /// Has it show the advert of one slot of a place; with the flag it asks for it.
    /// Its size is that of its template, whatever room the owner has.
    /// </summary>
    public void BindAdView(
        AdvertLocation location, Action<ClickType, string>? onClick, Action<bool>? onLoad,
        float maxHeight, float maxWidth, int? position, bool isRequestData)
    {
        ApplicationManager.LogDebug("------->  绑定广告位 {0}", location);
        mLocation = location;
        mPosition = position;
        mOnClickCallback = onClick;
        mOnLoadAdCallback = onLoad;
        ShowPage();
        if (isRequestData)
            WatchAdvertModuleManager.RequestGetAdvert(location, false);
    }

    /// <summary>The same for the first advert of any slot.</summary>
    public void BindAdView(
        AdvertLocation location, Action<ClickType, string>? onClick, Action<bool>? onLoad,
        float maxHeight, float maxWidth, bool isRequestData) =>
        BindAdView(location, onClick, onLoad, maxHeight, maxWidth, null, isRequestData);

    /// <summary>Shows an advert that the owner holds already; with the flag later answers replace it.</summary>
    public void SetShowAdvertView(AdvertResponseModel? advert, bool isRequestData)
    {
        mIsRequesttingAdverData = isRequestData;
        ShowAdvertView(advert);
    }

    public void ShowOrHideAdAreaView(bool isShow)
    {
        m_AdArea.Object.Active = isShow;
        mLayoutElement!.Preferred = mLayoutElement.Preferred with { Y = isShow ? mInitialedSize.Y : 0 };
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        mInitialedSize = mLayoutElement!.Preferred;
    }

    protected override void RegisterButtonEvent() => m_AdArea.Clicked += () => mOnClickCallback?.Invoke(mAdClickType, mAdClickValue);

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        ShowOrHideAdAreaView(false);
    }

    protected override void RegistEventMessage() =>
        Listen<AdvertLocation, ResponseModelOfListOfAdvertResponseModel?, HttpErrorResponse?>(
            UIEventUsage.ResponseGetAdvertConfigure, OnResponseGetAdvertConfigure);

    private void OnResponseGetAdvertConfigure(
        int messageId, AdvertLocation location, ResponseModelOfListOfAdvertResponseModel? reply, HttpErrorResponse? error)
    {
        if (error is null && mIsRequesttingAdverData && location == mLocation)
            ShowAdvertView(reply?.data?.Find(IsForSlot));
    }

    private bool IsForSlot(AdvertResponseModel advert) => !mIsPositionImportent || advert.position == mPosition;

    private void ShowAdvertView(AdvertResponseModel? advert)
    {
        if (advert is null || !IsForSlot(advert))
            return;
        mAdClickType = advert.clickType;
        mAdClickValue = advert.clickValue ?? "";
        AdvertPicture.ShowTitle(m_AdArea.Object, advert);
        m_AdArea.Object.Get<NetImage>()!.SetSpriteFromUrl(advert.adUrl,
            (isSuccess, sprite) => mOnLoadAdCallback?.Invoke(isSuccess && sprite is not null),
            true, SpritePathDefine.OnePushchaseLoadingSpritePath);
    }
}
