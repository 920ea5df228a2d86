using Corvane;
using Corvane.UI;
using Engine;
using Qel.Brenlo;
using SkiaSharp;

namespace Tools;

/// <summary>Measures the page manager, with the template of a slot machine as the page and the general question as its window.</summary>
internal static class WindowBench
{
    /// <summary>Changing to a page that is kept, until its first frame is drawn, in thirtieths of a second.</summary>
    public static double Open(Stage stage)
    {
        using var surface = SKSurface.Create(new SKImageInfo(750, 1334));
        void Show(string name)
        {
            OpenPage(name);
            stage.Frame();
            stage.Draw(surface.Canvas);
        }

        var time = Bench.Quickest(() => Show("One"), () => Show("Other"), 30);
        EndPages(stage);
        return time / TimeSpan.FromSeconds(1 / 30.0);
    }

    /// <summary>What is still in the scene or in memory after a page and its window were made and ended a thousand times.</summary>
    public static double Left(Stage stage)
    {
        OpenAndEnd(stage);
        var before = Nodes.Count;
        var made = Enumerable.Range(0, 1000).SelectMany(_ => OpenAndEnd(stage)).ToList();
        // Assets learn only after some seconds that those who held them are gone.
        stage.Frames(11);
        GC.Collect();
        return Nodes.Count - before + made.Count(static thing => thing.IsAlive);
    }

    private static WeakReference[] OpenAndEnd(Stage stage)
    {
        var page = OpenPage("One");
        var window = UIPageManager.ShowPopWindow<UIGeneratePopupPage>()!;
        WeakReference[] made = [new(page), new(page.transform), new(window), new(window.transform)];
        stage.Frame();
        EndPages(stage);
        return made;
    }

    private static PlainPage OpenPage(string name) =>
        UIPageManager.OpenChangePage<PlainPage>(name, PathDefine.UISlotYingChaoPagePath, isNeedRecordPage: false)!;

    /// <summary>Leaves the current page, and sweeps as if the time of all hidden ones were over.</summary>
    public static void EndPages(Stage stage)
    {
        UIPageManager.ChangeCurPageToTargetPage(null, typeof(PlainPage), "", "", false, LoadAssetChannelUsage.Default, false);
        UIPageManagerUtility.S_Instance.UnLoadInVisibleUI(Clock.RealTime + 60);
        stage.Frame();
    }

    private sealed class PlainPage : UIBaseChangePage;
}
