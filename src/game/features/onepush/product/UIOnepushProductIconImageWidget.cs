/*
 * Shows a product's pictures in a carousel and lets a drag that starts on them move the page
 * around it as well. OnInitialed wraps the carousel, the extra element and the page text in one
 * picture helper and hooks the three drag events. ShowProductIconView then supplies the scroll
 * view and the list of pictures, and may do so again for another product.
 */
namespace Qel.Brenlo;

/// <summary>The pictures of the product, at the top of the issue page.</summary>
public class UIOnepushProductIconImageWidget : UIBaseWidget
{
    [Element] private SceneObject m_SimpleHor_TopProductIcon = null!;
    [Element] private Text m_PageinforText = null!;
    [Element] private SceneObject m_OtherInfor = null!;

    private ProductPictures mPictures = null!;
    private ScrollView? mProductDetailContent;

    public static UIOnepushProductIconImageWidget? GetProductIconView(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnepushProductIconImageWidget>(page, parent);

    /// <summary>Shows the pictures from the first on; drags on them scroll the page too.</summary>
    public void ShowProductIconView(ScrollView productDetailContent, List<string>? pictures)
    {
        ShowPage();
        mProductDetailContent = productDetailContent;
        mPictures.UpdateBannerIcons(pictures, isRefill: true);
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        var carousel = m_SimpleHor_TopProductIcon.Get<UISimpleHorzontialCarouselLayoutController>()!;
        mPictures = new(carousel, m_OtherInfor, m_PageinforText);
        // The handlers read the field at the time of the drag, so they can be hooked before a
        // scroll view is known; until then a drag reaches only the carousel.
        carousel.mOnBeginDagEvent = e => mProductDetailContent?.OnPointer(PointerAction.BeginDrag, e);
        carousel.mOnDagingEvent = e => mProductDetailContent?.OnPointer(PointerAction.Drag, e);
        carousel.mOnEndDagEvent = e => mProductDetailContent?.OnPointer(PointerAction.EndDrag, e);
    }
}
