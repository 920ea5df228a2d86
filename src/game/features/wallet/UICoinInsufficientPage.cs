using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Offers coins to a player who is short of them.</summary>
public class UICoinInsufficientPage : UIComingPopWindow
{
    public static UICoinInsufficientPage? ShowCoinsufficientPop() => UIPageManager.ShowPopWindow<UICoinInsufficientPage>(NameDefine.UICoinInsufficientPageName, PathDefine.UICoinInsufficientPagePath);
}
