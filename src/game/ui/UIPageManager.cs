namespace Corvane.UI;

/// <summary>Opens, stacks and closes pages by name.</summary>
public static class UIPageManager
{
    /// <summary>The page that fills the screen now.</summary>
    public static UIBaseChangePage? CurUIBaseChangePage { get; internal set; }

    /// <summary>Finds the roots of the pages in the scene; called once at the start.</summary>
    public static void InitialedPageManager() { }

    public static bool IsCurPageMatch(string pageName) => CurUIBaseChangePage?.PageName == pageName;
}
