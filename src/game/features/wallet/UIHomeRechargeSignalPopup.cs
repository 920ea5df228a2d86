/*
 * Opens the popup through the page manager by its own name and path, and passes on whatever comes
 * back, null included.
 */
using Corvane.UI;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>One offer of the store.</summary>
public class UIHomeRechargeSignalPopup() : UIComingPopWindow("@HomeMenu_LimitedRecharge", "sale")
{
    public static UIHomeRechargeSignalPopup? ShowRechrgeSignalView(RechargeInfo offer) =>
        UIPageManager.ShowPopWindow<UIHomeRechargeSignalPopup>(NameDefine.UIHomeRechargeSignalPopupName, PathDefine.UIHomeRechargeSignalPopupPath);
}
