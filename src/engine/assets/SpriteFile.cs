/*
 * Turns the bytes of an asset into a sprite by one of three readers, for drawings, pictures and
 * sprite files, and wraps a finished sprite in a template. Malformed XML and FormatException end
 * in Broken, which logs the fault and returns a placeholder, so callers still get a sprite; other
 * exceptions pass through.
 */
using System.Numerics;
using System.Text;
using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>
/// Reads sprites: drawings, pictures, and files &lt;sprite look="gold"/&gt;, &lt;sprite picture="path of a drawing" size="50 50"/&gt; or
/// &lt;sprite picture="path of a picture" border="20" pixels-per-unit="100"/&gt;.
/// A drawing may have border and pixels-per-unit on its root itself. One that can't be read is a placeholder and a line in the log.
/// </summary>
internal static class SpriteFile
{
    private static readonly Vector2 UnknownSize = new(100);

    /// <summary>The template that the app loads for a sprite: an object that holds it.</summary>
    public static SceneObject ToTemplate(AssetFile file, Sprite sprite)
    {
        sprite.Name = Path.GetFileNameWithoutExtension(file.Path);
        var template = new SceneObject(sprite.Name, null, template: true);
        template.Add<SpriteHolder>().Sprite = sprite;
        // Pixels become world units first, then layout units: 200 pixels at 100 per unit are 2
        // world units wide.
        template.Rect.SizeDelta = sprite.Size * LayoutRect.UnitsPerWorld / sprite.PixelsPerUnit;
        return template;
    }

    public static Sprite ReadDrawing(AssetFile file)
    {
        try
        {
            // The reader's default setting throws on a DOCTYPE, which many SVG files carry.
            var settings = new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore };
            using var reader = XmlReader.Create(new MemoryStream(file.Bytes), settings);
            // Only the root element is read here, for its size and attributes. Faults deeper in
            // the drawing show up when DrawnSprite first draws it.
            if (reader.MoveToContent() != XmlNodeType.Element || reader.LocalName != "svg")
                throw new FormatException("this is not a drawing");
            return new DrawnSprite(SizeOf(reader), file.Path, file.Bytes)
            {
                Border = LookValue.Edges(reader.GetAttribute("border") ?? "0"),
                PixelsPerUnit = LookValue.Number(reader.GetAttribute("pixels-per-unit") ?? "100"),
            };
        }
        catch (Exception error) when (error is XmlException or FormatException)
        {
            return Broken(file, error.Message);
        }
    }

    public static Sprite ReadPicture(AssetFile file) =>
        Texture.Decode(file.Bytes) is { } texture
            ? Whole(texture)
            : Broken(file, "this is not a whole PNG or JPEG picture of a size that can be shown");

    public static Sprite ReadSprite(AssetFile file)
    {
        try
        {
            var root = XElement.Parse(Encoding.UTF8.GetString(file.Bytes));
            if (root.Attribute("look") is { } look)
                return new LookSprite(look.Value);
            var path = root.Attribute("picture")?.Value ?? throw new FormatException("a sprite has a look or a picture");
            // A drawing is built straight from its bytes at the size given here, so its own width,
            // height and view box don't set the sprite's size.
            if (Assets.Open(path) is { Extension: ".svg" } drawing)
            {
                var size = root.Attribute("size")?.Value ?? throw new FormatException("a drawing taken over needs a size");
                return new DrawnSprite(LookValue.Size(size), drawing.Path, drawing.Bytes);
            }
            // Sprites without a texture, such as looks and placeholders, end here as well. Only
            // the texture is taken over; border and scale come from this file.
            if (Assets.LoadSprite(path)?.Texture is not { } texture)
                throw new FormatException($"there is no picture at {path}");
            var border = LookValue.Edges(root.Attribute("border")?.Value ?? "0");
            return Whole(texture, border, LookValue.Number(root.Attribute("pixels-per-unit")?.Value ?? "100"));
        }
        catch (Exception error) when (error is XmlException or FormatException)
        {
            return Broken(file, error.Message);
        }
    }

    private static Sprite Whole(Texture texture, Edges border = default, float pixelsPerUnit = 100) =>
        new(texture, new Area(0, 0, texture.Width, texture.Height), new Vector2(0.5f), pixelsPerUnit) { Border = border };

    /// <summary>
    /// A DrawnSprite without bytes draws the placeholder, here 100 by 100 since the real size is
    /// unknown.
    /// </summary>
    private static Sprite Broken(AssetFile file, string fault)
    {
        Log.Error($"{file.Path}: {fault}");
        return new DrawnSprite(UnknownSize);
    }

    /// <summary>Width and height, or else those of the view box.</summary>
    private static Vector2 SizeOf(XmlReader svg)
    {
        // A view box is left, top, width and height, so "0 0 24 12" gives 24 at index 2 and 12 at
        // index 3.
        var box = (svg.GetAttribute("viewBox") ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        var size = new Vector2(Side(svg.GetAttribute("width"), box, 2), Side(svg.GetAttribute("height"), box, 3));
        // NaN fails these comparisons too and is refused.
        return size is { X: >= 1 and <= Texture.LongestSide, Y: >= 1 and <= Texture.LongestSide }
            ? size
            : throw new FormatException($"a drawing can't be {size.X} by {size.Y}");
    }

    private static float Side(string? attribute, string[] box, int index)
    {
        // A percentage has no size of its own, so "100%" falls back to the view box, while "48px"
        // gives 48. Each side is decided separately.
        var value = attribute is null || attribute.EndsWith('%') ? box.ElementAtOrDefault(index) : attribute;
        return value is null
            ? throw new FormatException("a drawing has a width and a height or a view box")
            : LookValue.Number(value.Replace("px", ""));
    }
}
