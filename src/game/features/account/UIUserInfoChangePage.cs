using Corvane.UI;
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>The player's own page.</summary>
public class UIUserInfoChangePage : UIComingPage
{
    public static void ShowUserInfoChange() => UIPageManager.OpenChangePage<UIUserInfoChangePage>(NameDefine.UIUserInfoChangePageName, PathDefine.UIUserInfoChangePagePath);

    /// <summary>Coins or cash fly from a point of the screen to the balance, if the page shows.</summary>
    public static void ShowEffect(Vector2 pos, bool IsCoin) { }
}
