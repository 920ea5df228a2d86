/*
 * Opens a store popup through the page manager by its set name and path; the result may be null,
 * so callers check it.
 */
using Corvane.UI;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Several offers of the store.</summary>
public class UIHomeRechargeMultiplePopup() : UIComingPopWindow("@HomeMenu_LimitedRecharge", "sale")
{
    public static UIHomeRechargeMultiplePopup? ShowRechrgeMultiView(List<RechargeInfo> offers) =>
        UIPageManager.ShowPopWindow<UIHomeRechargeMultiplePopup>(NameDefine.UIHomeRechargeMultiplePopupName, PathDefine.UIHomeRechargeMultiplePopupPath);
}
