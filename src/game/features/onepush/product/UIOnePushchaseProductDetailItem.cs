using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>A picture of a product's description.</summary>
public class UIOnePushchaseProductDetailItem : Component
{
    [Element("Icon")] private NetImage m_netImgIcon = null!;

    /// <summary>The row is as high as the picture is at its width; without a size it stays as it is.</summary>
    public void ShowItemView(TreasureGoodsContent content)
    {
        var mLayoutElement = Object.Get<LayoutItem>()!;
        if (content.width > 0)
            mLayoutElement.Preferred = mLayoutElement.Preferred with { Y = mLayoutElement.Preferred.X * content.height / content.width };
        ShowProduct(m_netImgIcon, content.content);
    }

    protected override void OnCreated() => ElementAttribute.Bind(this);
}
