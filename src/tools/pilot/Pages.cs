using Corvane.UI;

namespace Tools;

/// <summary>Opens the game's own pages by the name of their class.</summary>
internal static class Pages
{
    public static void Open(Stage stage, string name)
    {
        var type = new[] { typeof(UIBasePage), typeof(Pages) }.SelectMany(static known => known.Assembly.GetTypes())
            .FirstOrDefault(type => type.Name == name && type.IsSubclassOf(typeof(UIBasePage)))
            ?? throw new Fault("There is no page of this name.");
        var path = type.Assembly == typeof(Pages).Assembly ? $"samples/{name}"
            : PagePaths.Find(name) ?? throw new Fault($"PathDefine has no entry that ends in \"/{name}\", so nobody knows where its template is.");
        UIBasePage? page = type.IsSubclassOf(typeof(UIBaseChangePage)) ? UIPageManager.OpenChangePage(type, name, path)
            : type.IsSubclassOf(typeof(UIBasePopWindow)) ? UIPageManager.ShowPopWindow(type, name, path)
            : UIPageManager.GetOrCreateWidgetInstance(type, name, path, UIPageManager.CurUIBaseChangePage, UIPageManager.CurUIBaseChangePage?.transform ?? stage.Root);
        stage.CheckLog();
        if (page is null)
            throw new Fault("The page did not open.");
        stage.Frame();
    }
}
