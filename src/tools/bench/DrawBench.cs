using System.Diagnostics;
using System.Numerics;
using Corvane;
using Corvane.UI;
using Engine;
using Qel.Brenlo;
using SkiaSharp;

namespace Tools;

/// <summary>
/// Measures the shop window of the draws with every frame drawn whole: a finger turns the carousel and scrolls down and up,
/// while a real server sells units.
/// </summary>
internal static class DrawBench
{
    private const int FrameRate = 30;
    private const int DragFrames = 20, RestFrames = 20;
    private const int Rounds = 6;

    private static readonly (Vector2 From, Vector2 Way)[] Drags =
    [
        (new(650, 900), new(-500, 0)),
        (new(375, 150), new(0, 900)),
        (new(375, 1100), new(0, -1000)),
    ];

    /// <summary>
    /// The slowest frame, in thirtieths of a second. Of the same frame in all rounds the quickest had the least of other programs in it.
    /// </summary>
    public static double SlowestFrame(Stage stage) => RoomBench.SignedIn(stage, _ =>
    {
        using var surface = SKSurface.Create(new SKImageInfo(750, 1334));
        PlayerPrefsManager.SetBool(PlayerPrefsKeyDefine.OnePushchaseFirstTimeEntryKey, false);
        AppModuleTickManager.AddUpdateCallback(Download);
        TreasureSocketClient.StartTreasureSocket();
        var page = UIOnePushchaseProductListPage.ShowProductListView()!;
        var view = page.GetComponentByName<ScrollView>("ProductDetailContent");
        var lowest = 1f;
        stage.Get("JoinButton");
        stage.Frames(2);
        if (page.transform!.Below<NetImage>(false).Any(static picture => picture.LastUrl.Length > 0))
            throw new Fault("The pictures of the products have not come.");

        var quickest = Enumerable.Repeat(double.MaxValue, Drags.Length * (DragFrames + RestFrames)).ToArray();
        for (var frame = 0; frame < Rounds * quickest.Length; frame++)
        {
            var start = Stopwatch.GetTimestamp();
            MoveFinger(frame % quickest.Length);
            stage.Hurry();
            stage.Draw(surface.Canvas);
            quickest[frame % quickest.Length] = Math.Min(quickest[frame % quickest.Length], Stopwatch.GetElapsedTime(start).TotalSeconds);
            lowest = Math.Min(lowest, view.Position.Y);
        }
        AppModuleTickManager.RemoveUpdateCallback(Download);
        page.HidePage();
        UIHeadInforPopup.HideUIHeadInforPopup();
        return lowest < 0.1f ? quickest.Max() * FrameRate : throw new Fault("The page has not scrolled to its end.");
    });

    /// <summary>What the app's entry does in each frame, which does not run here.</summary>
    private static void Download() => DownloadManager.S_Instance.UpdateTick(Clock.RealTime);

    private static void MoveFinger(int frame)
    {
        var (drag, step) = Math.DivRem(frame, DragFrames + RestFrames);
        var (from, way) = Drags[drag];
        if (step == 0)
            Input.Press(from);
        else if (step < DragFrames)
            Input.Move(from + way * step / DragFrames);
        else if (step == DragFrames)
            Input.Release();
    }
}
