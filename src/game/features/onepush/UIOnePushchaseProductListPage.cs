using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The products that can be won.</summary>
public class UIOnePushchaseProductListPage : UIComingPage
{
    public static UIOnePushchaseProductListPage? ShowProductListView() =>
        UIPageManager.OpenChangePage<UIOnePushchaseProductListPage>(NameDefine.UIOnePushchaseProductListPageName, PathDefine.UIOnePushchaseProductListPagePath);
}
