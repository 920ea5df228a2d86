namespace Corvane.UI;

/// <summary>A page that fills the screen; exactly one is current.</summary>
public class UIBaseChangePage(string pageName)
{
    public string PageName => pageName;
}
