namespace Qel.Brenlo;

/// <summary>A carousel of a product's pictures, with the number of the one in front.</summary>
internal sealed class ProductPictures
{
    private readonly UISimpleHorzontialCarouselLayoutController mCarousel;
    private readonly SceneObject mPageBlock;
    private List<string> BannerIcons = [];

    public ProductPictures(UISimpleHorzontialCarouselLayoutController carousel, SceneObject pageBlock, Text pageText)
    {
        mCarousel = carousel;
        mPageBlock = pageBlock;
        var asset = ResourcesManagerUtility.LoadAssetSync<SceneObject>(PathDefine.UIOnePushchaseProducTopIcontemPath, carousel, null);
        if (asset?.mLoadAssetInstance is { } template)
            carousel.InitialedCarouseLayout(template, 1);
        carousel.mOnMiddleItemShow = (_, index) => pageText.Value = $"{index + 1}/{Math.Max(1, BannerIcons.Count)}";
    }

    /// <summary>Shows these pictures. Unless it is refilled, a carousel that had as many stays where it stands.</summary>
    public void UpdateBannerIcons(List<string>? pictures, bool isRefill)
    {
        var before = BannerIcons.Count;
        BannerIcons = [.. pictures ?? []];
        mPageBlock.Active = BannerIcons.Count > 1;
        mCarousel.SetAutoPlay(BannerIcons.Count > 1);
        if (isRefill || before != BannerIcons.Count)
            mCarousel.FillDataToView(BannerIcons.Count, (item, _, index) => ShowPicture(item, index), 0);
        else
            mCarousel.ReflushView();
    }

    private void ShowPicture(UISimpleCarouselLayoutItem item, int index) =>
        ((UIOnePushchaseProducTopIcontem)item).ShowProductIcon(BannerIcons.GetItemByIndex(index));
}
