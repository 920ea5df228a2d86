/*
 * Finds a page class by its bare name, works out its template path, and has UIPageManager open it
 * in the way its base class calls for.
 */
using Corvane.UI;

namespace Tools;

/// <summary>Opens the game's own pages by the name of their class.</summary>
internal static class Pages
{
    public static void Open(Stage stage, string name)
    {
        // The assembly of UIBasePage is searched first, so its class wins over one of the same
        // name in this assembly.
        var type = new[] { typeof(UIBasePage), typeof(Pages) }.SelectMany(static known => known.Assembly.GetTypes())
            .FirstOrDefault(type => type.Name == name && type.IsSubclassOf(typeof(UIBasePage)))
            ?? throw new Fault("There is no page of this name.");
        var page = Show(stage, type, PathOf(type));
        // Comes before the null check, so that a logged error is told rather than the bare fault
        // below.
        stage.CheckLog();
        if (page is null)
            throw new Fault("The page did not open.");
        stage.Frame();
    }

    private static string PathOf(Type type)
    {
        if (type.Assembly == typeof(Pages).Assembly)
            return $"samples/{type.Name}";
        return PagePaths.Find(type.Name)
            ?? throw new Fault($"PathDefine has no entry that ends in \"/{type.Name}\", so nobody knows where its template is.");
    }

    private static UIBasePage? Show(Stage stage, Type type, string path)
    {
        if (type.IsSubclassOf(typeof(UIBaseChangePage)))
            return UIPageManager.OpenChangePage(type, type.Name, path);
        if (type.IsSubclassOf(typeof(UIBasePopWindow)))
            return UIPageManager.ShowPopWindow(type, type.Name, path);
        // Any other kind becomes a widget on the current page, or on the stage's root when none is
        // open.
        var page = UIPageManager.CurUIBaseChangePage;
        return UIPageManager.GetOrCreateWidgetInstance(type, type.Name, path, page, page?.transform ?? stage.Root);
    }
}
