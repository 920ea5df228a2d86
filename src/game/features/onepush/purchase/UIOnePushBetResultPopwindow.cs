namespace Qel.Brenlo;

/// <summary>A sheet that slides in from below to tell how a purchase went, and grows by a banner if one comes.</summary>
/// <param name="height">Without the banner.</param>
/// <param name="gone">Where it slides to when it closes.</param>
/// <param name="bannerPlace">The element that takes the banner.</param>
public abstract class UIOnePushBetResultPopwindow(float height, float gone, string bannerPlace) : UIBasePopWindow
{
    private const float BannerHeight = 140;
    private const float SlideSeconds = 0.15f;

    [Element] private SceneObject m_Content = null!;

    private Tween? mSlide;

    public override bool mIsPopWindowBlockAnyWherePopWindow { get; set; } = true;

    public override bool mIsOpenBackCloseBit { get; set; } = true;

    protected void SlideIn()
    {
        var banner = UIBannerAdViewWidget.GetBannerAdView(this, GetGameObjectByName(bannerPlace));
        ShowBanner(false);
        m_Content.Rect.SetAnchorPosY(-height - BannerHeight);
        Slide(0, () => UIOnePushchasePage.ShowBannerAdvert_Onepush(2, banner, (clickType, clickValue) =>
        {
            OnLeave();
            APPFunctionJumpManager.JumpTo(clickType, clickValue);
        }, ShowBanner, 710, BannerHeight));

        void ShowBanner(bool isShown)
        {
            banner?.ShowOrHideAdAreaView(isShown);
            m_Content.Rect.SetSizeDataY(isShown ? height + BannerHeight : height);
        }
    }

    protected void SlideOut() => Slide(gone, () => UIPageManager.HidePopwindow(this));

    /// <summary>The player goes on, by the banner or the back key.</summary>
    protected virtual void OnLeave() => SlideOut();

    protected override void OnBackMenuClickClosePopWindow() => OnLeave();

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mSlide?.Kill();
    }

    private void Slide(float to, Action arrived)
    {
        mSlide?.Kill();
        if (mIsActivite)
            mSlide = m_Content.Rect.MoveYTo(to, SlideSeconds).OnDone(arrived);
    }
}
