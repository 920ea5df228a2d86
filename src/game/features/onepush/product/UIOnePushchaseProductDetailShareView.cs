using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>The picture with which a product is shared.</summary>
public class UIOnePushchaseProductDetailShareView : UISharePoster
{
    [Element("ProductName")] private Text m_txtProductName = null!;
    [Element("ProductImage")] private NetImage m_netImgComProductImage = null!;

    /// <summary>Takes the picture; the callback gets its file.</summary>
    public static void ShareProductDetailView(Action<string>? completeCallback, string productName, string? pictureUrl)
    {
        if (Create<UIOnePushchaseProductDetailShareView>(PathDefine.UIOnePushchaseProductDetailShareViewPath) is not { } view)
            return;
        view.m_txtProductName.Value = productName;
        ShowProduct(view.m_netImgComProductImage, pictureUrl);
        view.Capture(OfEarnings(completeCallback));
    }
}
