/*
 * Opens the pop-up on cash and vouchers through UIPageManager, which is given its page name and
 * path; the result can be null, so callers must allow for that.
 */
using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Tells how to come by cash and vouchers.</summary>
public class UIGetVouchersPopupPage() : UIComingPopWindow("@Coming_Cash", "cash")
{
    public static UIGetVouchersPopupPage? ShowTipsPop(string title, string message, string confirmTxt, string cancelTxt, bool isOnePushchase,
        Action? confirmAction, Action? cancelAction, Action? closeAction) =>
        UIPageManager.ShowPopWindow<UIGetVouchersPopupPage>(NameDefine.UIGetVouchersPopupPageName, PathDefine.UIGetVouchersPopupPagePath);
}
