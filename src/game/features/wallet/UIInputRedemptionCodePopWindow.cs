/*
 * Opens the window for a code by its set name and path; the nullable result has to be checked
 * before use.
 */
using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Takes a gift code.</summary>
public class UIInputRedemptionCodePopWindow : UIComingPopWindow
{
    public static UIInputRedemptionCodePopWindow? ShowUIInputRedemptionCodePop() =>
        UIPageManager.ShowPopWindow<UIInputRedemptionCodePopWindow>(NameDefine.UIInputRedemptionCodePopWindowName, PathDefine.UIInputRedemptionCodePopWindowPath);
}
