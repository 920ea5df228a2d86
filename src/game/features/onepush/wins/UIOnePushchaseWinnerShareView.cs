using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>The picture with which one win is shared: the winner, and what he has won.</summary>
public class UIOnePushchaseWinnerShareView : UIOnePushchaseMultiWinnerShareView
{
    [Element("ProductImage")] private NetImage m_netImgComProductImage = null!;
    [Element("TipText")] private Text m_txtTipText = null!;

    /// <summary>Takes the picture; the callback gets its file.</summary>
    public static void ShareWinProductView(Action<string>? completeCallback, string productName, string productIcon)
    {
        if (CreateWithWinner<UIOnePushchaseWinnerShareView>(PathDefine.UIOnePushchaseWinnerShareViewPath) is not { } view)
            return;
        view.m_txtTipText.Value = Say("@OnePushcha_ShareWinTip2", productName);
        ShowProduct(view.m_netImgComProductImage, productIcon);
        view.Capture(OfEarnings(completeCallback));
    }
}
