using SkiaSharp;

namespace Tools;

/// <summary>Small pictures of a node, taken while the script goes on, in rows on one large one: shows how something moves.</summary>
internal sealed class Film(string file, string node, int every)
{
    private const int Width = 1600, Height = 1600, Gap = 6, Widest = 300;

    private readonly List<SKImage> pictures = [];
    private int frames;

    /// <summary>Takes the next picture when its time has come.</summary>
    public void Turn(Stage stage)
    {
        var isDue = frames % every == 0;
        frames++;
        if (!isDue || Nodes.Find(node) is not { } shown)
            return;
        using var picture = stage.Picture(Nodes.OnScreen(shown), zoom: 1);
        var size = new SKSizeI(Math.Min(picture.Width, Widest), picture.Height * Math.Min(picture.Width, Widest) / picture.Width);
        using var small = SKSurface.Create(new SKImageInfo(size.Width, Math.Max(size.Height, 1)));
        small.Canvas.DrawImage(picture, new SKRect(0, 0, size.Width, size.Height),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        pictures.Add(small.Snapshot());
    }

    public void Write()
    {
        if (pictures.Count == 0)
            throw new Fault($"There was no {node} on the screen.");
        var (width, height) = (pictures.Max(static picture => picture.Width) + Gap, pictures.Max(static picture => picture.Height) + Gap);
        var columns = Math.Clamp(Width / width, 1, pictures.Count);
        var room = columns * Math.Max(Height / height, 1);
        // A long film leaves out as many in between as it must.
        var step = (pictures.Count + room - 1) / room;
        var count = (pictures.Count + step - 1) / step;
        using var surface = SKSurface.Create(new SKImageInfo(columns * width, (count + columns - 1) / columns * height));
        surface.Canvas.Clear(SKColors.White);
        for (var i = 0; i < count; i++)
            surface.Canvas.DrawImage(pictures[i * step], i % columns * width, i / columns * height, SKSamplingOptions.Default);
        using var image = surface.Snapshot();
        Stage.Save(image, file);
        pictures.ForEach(static picture => picture.Dispose());
    }
}
