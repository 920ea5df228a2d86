/*
 * Opens the product list through UIPageManager; while it is current, TreasureSocketClient asks the
 * room for products instead of a single issue.
 */
using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The products that can be won.</summary>
public class UIOnePushchaseProductListPage() : UIComingPage("@Server_Game_Treasure", "gift")
{
    public static UIOnePushchaseProductListPage? ShowProductListView() =>
        UIPageManager.OpenChangePage<UIOnePushchaseProductListPage>(NameDefine.UIOnePushchaseProductListPageName, PathDefine.UIOnePushchaseProductListPagePath);
}
