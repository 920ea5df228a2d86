using Corvane.UI;
using Engine;
using Qel.Brenlo;

namespace Desktop;

/// <summary>Counts the objects that stay behind when a window is opened and closed a thousand times.</summary>
internal static class WindowBench
{
    public static double Left(Stage stage)
    {
        OpenAndClose(stage);
        var before = Objects();
        for (var i = 0; i < 1000; i++)
            OpenAndClose(stage);
        return Objects() - before;
    }

    private static void OpenAndClose(Stage stage)
    {
        UIPageManager.ShowPopWindow<UIGeneratePopupPage>(NameDefine.UIGeneratePopupPageName, PathDefine.UIGeneratePopupPagePath);
        stage.Frame();
        UIPageManager.HidePopwindow(NameDefine.UIGeneratePopupPageName, isForceDestroyed: true);
        stage.Frame();
    }

    private static int Objects() => Scene.Roots.Sum(static root => root.Below<LayoutRect>().Count());
}
