using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>One picture of a product's carousel.</summary>
public class UIOnePushchaseProducTopIcontem : UISimpleCarouselLayoutItem
{
    [Element("Icon")] private NetImage m_netImgIcon = null!;

    /// <summary>The picture covers the item, whatever its shape.</summary>
    public void ShowProductIcon(string? url) => ShowProduct(m_netImgIcon, url, (isSuccess, sprite) =>
    {
        if (isSuccess && sprite is not null)
            m_netImgIcon.Rect.SizeDelta = QelCommon.GetStretchingSize(sprite.Size, Rect.Size);
    });

    protected override void InitView() => ElementAttribute.Bind(this);
}
