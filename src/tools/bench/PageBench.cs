using System.Numerics;
using Engine;
using SkiaSharp;

namespace Tools;

/// <summary>Measures drawing, idling and opening with the home page, which is the richest.</summary>
internal sealed class PageBench : IDisposable
{
    private const string Folder = "Prefabs/UI/HomePage/";
    private const int Width = 750, Height = 1334;

    private readonly Stage stage;
    private readonly SceneObject home;
    private readonly Text number;
    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(Width, Height));
    private int count;

    public PageBench(Stage stage)
    {
        this.stage = stage;
        home = new SceneObject("Home", stage.Root);
        home.Rect.AnchorMin = Vector2.Zero;
        home.Rect.AnchorMax = Vector2.One;
        home.Rect.SizeDelta = Vector2.Zero;
        var page = Put("UIHomePage", home, 1);
        page.Find("HomeDefaultStyle")!.Active = false;
        Put("UIHomeMenuItem", page.FindBelow("Menu")!, 3);
        Put("UIOneGameItem", page.FindBelow("HotTwoHalfWidthPanel")!, 2);
        Put("UISecondGameItem", page.FindBelow("HotThreeHalfWidthPanel")!, 3);
        Put("UIGameEntry", page.FindBelow("HotMoreHalfWidthPanel")!, 60);
        Put("UIHomeNormalWidget", page.FindBelow("Bottom")!, 1);
        Put("UIHeadInforPopup", home, 1);
        number = home.FindBelow("SubtitleText")!.Get<Text>()!;
        Samples.Translate();
        Frame();
    }

    /// <summary>A frame with a new number on the page, in replays of its picture by Skia.</summary>
    public double Draw()
    {
        using var recorder = new SKPictureRecorder();
        stage.Draw(recorder.BeginRecording(new SKRect(0, 0, Width, Height)));
        using var picture = recorder.EndRecording();
        return Bench.Compare(ChangedFrame, () => surface.Canvas.DrawPicture(picture));
    }

    /// <summary>A frame that paints only the new number, as the window does without OpenGL, in such that paint all.</summary>
    public double DrawChanges() => Bench.Compare(() =>
    {
        Count();
        stage.Frame();
        stage.DrawChanges(surface.Canvas);
    }, ChangedFrame);

    /// <summary>A frame in which nothing changed, in such with a new number.</summary>
    public double Idle() => Bench.Compare(Frame, ChangedFrame);

    /// <summary>Showing the hidden page again, in frames of a thirtieth of a second for 200 nodes.</summary>
    public double Open()
    {
        var time = Bench.Quickest(() =>
        {
            home.Active = true;
            Frame();
        }, () => home.Active = false);
        var nodes = home.Below<LayoutRect>(withInactive: false).Count();
        return time / nodes * 200 / TimeSpan.FromSeconds(1 / 30.0);
    }

    /// <summary>Draws the page with another text on it.</summary>
    public void Show(string text)
    {
        number.Value = text;
        stage.Draw(surface.Canvas);
    }

    public void Dispose()
    {
        home.DestroyNow();
        surface.Dispose();
    }

    private static SceneObject Put(string item, SceneObject parent, int count)
    {
        var template = (SceneObject)Assets.Load(Folder + item)!;
        for (var i = 1; i < count; i++)
            template.Clone(parent);
        return template.Clone(parent);
    }

    private void Count() => number.Value = $"{count++ % 1000} live matches";

    private void ChangedFrame()
    {
        Count();
        Frame();
    }

    private void Frame()
    {
        stage.Frame();
        if (stage.IsOutdated)
            stage.Draw(surface.Canvas);
    }
}
