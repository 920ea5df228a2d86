using System.Numerics;

namespace Qel.Brenlo;

public static partial class QelCommon
{
    /// <summary>The longest side of a photo that is sent, in pixels.</summary>
    private const float LongestSide = 2400;

    /// <summary>Width and height of a picture made small enough for a view; a smaller one keeps its size.</summary>
    public static Vector2 GetPerfectSizeForView(float downloadHeight, float downloadWidth, float maxHeight, float maxWidth) =>
        downloadHeight > 0 && downloadWidth > 0 && downloadHeight <= maxHeight && downloadWidth <= maxWidth
            ? new(downloadWidth, downloadHeight)
            : GetPerfectSizeStrecthBorder(downloadHeight, downloadWidth, maxHeight, maxWidth);

    /// <summary>Width and height of a picture made as large as a view takes; the whole view for a picture without a size.</summary>
    public static Vector2 GetPerfectSizeStrecthBorder(float downloadHeight, float downloadWidth, float maxHeight, float maxWidth)
    {
        if (downloadHeight == 0 || downloadWidth == 0)
            return new(maxWidth, maxHeight);
        var shape = downloadHeight / downloadWidth;
        return shape >= maxHeight / maxWidth ? new(maxHeight / shape, maxHeight) : new(maxWidth, shape * maxWidth);
    }

    /// <summary>The size at which a picture covers a view.</summary>
    public static Vector2 GetStretchingSize(Vector2 sourcesSize, Vector2 viewSize)
    {
        if (sourcesSize.X == 0 || sourcesSize.Y == 0 || viewSize.X == 0 || viewSize.Y == 0)
            return Vector2.Zero;
        return sourcesSize.X / sourcesSize.Y < viewSize.X / viewSize.Y
            ? new(viewSize.X, viewSize.X * sourcesSize.Y / sourcesSize.X)
            : new(viewSize.Y * sourcesSize.X / sourcesSize.Y, viewSize.Y);
    }

    /// <summary>The position of a scroll view at which the target stands in its middle.</summary>
    public static Vector2 CenterPoint(ScrollView scrollView, LayoutRect target)
    {
        var middle = scrollView.Rect.FromWorld(Clear_Pivot_Offset(scrollView.Viewport));
        var way = middle - scrollView.Rect.FromWorld(Clear_Pivot_Offset(target));
        var hidden = scrollView.Content.Size - scrollView.Viewport.Size;
        return Vector2.Clamp(scrollView.Position - new Vector2(Share(way.X, hidden.X), Share(way.Y, hidden.Y)), Vector2.Zero, Vector2.One);

        static float Share(float part, float whole) => whole == 0 ? 0 : part / whole;
    }

    /// <summary>The middle of a rectangle in the world.</summary>
    public static Vector2 Clear_Pivot_Offset(LayoutRect rec) => rec.ToWorld(rec.Own.Center);

    /// <summary>Whether a point lies in the quadrangle a-b-c-d.</summary>
    public static bool pInQuadrangle(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Vector2 p)
    {
        var around = triangleArea(a, b, p) + triangleArea(b, c, p) + triangleArea(c, d, p) + triangleArea(d, a, p);
        return Math.Abs(around - triangleArea(a, b, c) - triangleArea(a, c, d)) <= 1;
    }

    public static float triangleArea(Vector2 a, Vector2 b, Vector2 c) =>
        Math.Abs(a.X * b.Y + b.X * c.Y + c.X * a.Y - a.Y * b.X - b.Y * c.X - a.X * c.Y) / 2;

    /// <summary>A sprite of PNG or JPEG bytes; none if they are neither.</summary>
    public static Sprite? GetSprite(byte[] bytes) => Texture.Decode(bytes) is { } texture ? Whole(texture, Vector2.Zero) : null;

    /// <summary>Makes a photo small enough to be sent and writes it as a JPEG: over itself, or beside a PNG.</summary>
    public static void ZipImage(string imagePath)
    {
        if (Texture.Decode(File.ReadAllBytes(imagePath)) is not { } photo)
        {
            Debug.LogError("{0} is no picture", imagePath);
            return;
        }
        var scale = Math.Min(LongestSide / Math.Max(photo.Width, photo.Height), 1);
        var small = ScaleTexture(photo, (int)(scale * photo.Width), (int)(scale * photo.Height));
        var bytes = small.ToJpeg();
        var megabytes = bytes.Length / 1024f / 1024f;
        ApplicationManager.LogDebugError("文件byte[]长度：{0},文件大小：{1}M，scale：{2}", bytes.Length, megabytes, scale);
        File.WriteAllBytes(imagePath.Replace(".png", ".jpg"), bytes);
        photo.DestroyNow();
        small.DestroyNow();
    }

    /// <summary>A copy of another size.</summary>
    public static Texture ScaleTexture(Texture source, int targetWidth, int targetHeight) =>
        source.Resize(Math.Max(targetWidth, 1), Math.Max(targetHeight, 1));

    internal static Sprite Whole(Texture texture, Vector2 pivot) => new(texture, new Area(0, 0, texture.Width, texture.Height), pivot);
}
