/*
 * Records a see-through red box with an outline and both diagonals as a vector picture, which
 * DrawnSprite shows when it has no bytes or its drawing fails.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>What stands for a picture that can't be read: a crossed-out box that nobody overlooks.</summary>
internal static class Placeholder
{
    public static SKPicture Draw(Vector2 size)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(new SKRect(0, 0, size.X, size.Y));
        canvas.Clear(new SKColor(0x66FF3D5E));
        // The line is a sixteenth of the shorter side, at least 2: 6.25 for a 100 by 100 box.
        using var line = new SKPaint
        {
            Color = new SKColor(0xFFFF3D5E),
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = Math.Max(2, Math.Min(size.X, size.Y) / 16),
        };
        canvas.DrawRect(0, 0, size.X, size.Y, line);
        canvas.DrawLine(0, 0, size.X, size.Y, line);
        canvas.DrawLine(0, size.Y, size.X, 0, line);
        return recorder.EndRecording();
    }
}
