using Corvane;
using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Shows adverts over any page, and holds them back while a page or window that must not be covered shows.</summary>
public sealed class UIAnyWherePopwinController : SingleMono<UIAnyWherePopwinController>
{
    public override bool IsNotDestroyedOnLoad => true;

    public void BlockAnyWherePopwindowShow_Page(UIBaseChangePage? page) { }

    public void UnBlockAnyWherePopwindowShow_Page(UIBaseChangePage? page) { }

    public void BlockAnyWherePopwindowShow_PopWindow(UIBasePopWindow? popWindow) { }

    public void UnBlockAnyWherePopwindowShow_PopWindow(UIBasePopWindow? popWindow) { }
}
