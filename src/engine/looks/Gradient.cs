using SkiaSharp;

namespace Engine;

/// <summary>One colour, or several along a line or from a middle outward.</summary>
public sealed class Gradient
{
    private Gradient(GradientStop[] stops, float angle, Spot? spot)
    {
        Stops = stops;
        Angle = angle;
        Spot = spot;
    }

    public IReadOnlyList<GradientStop> Stops { get; }

    /// <summary>The direction of a straight one in degrees: 0 up, 90 to the right, 180 down.</summary>
    public float Angle { get; }

    /// <summary>Where a round one lies; null for a straight one.</summary>
    public Spot? Spot { get; }

    /// <summary>Whether nothing shows through.</summary>
    public bool IsOpaque => Stops.All(static stop => stop.Color.A >= 1);

    /// <summary>Whether nothing of it is seen.</summary>
    public bool IsClear => Stops.All(static stop => stop.Color.A <= 0);

    /// <summary>One colour everywhere.</summary>
    public static Gradient Of(Color color) => new([new GradientStop(color, 0)], 180, null);

    /// <summary>Reads "#a, #b 48%, #c" with "115deg" or "radial X Y RADIUS [RADIUS]" as a first part if need be.</summary>
    public static Gradient Parse(string value)
    {
        if (value == "none")
            return Of(Color.Clear);
        var parts = LookValue.Parts(value);
        var angle = 180f;
        Spot? spot = null;
        var first = 0;
        if (parts[0].EndsWith("deg", StringComparison.Ordinal))
        {
            angle = LookValue.Number(parts[0][..^3]);
            first = 1;
        }
        else if (parts[0].StartsWith("radial ", StringComparison.Ordinal))
        {
            spot = ParseSpot(parts[0]);
            first = 1;
        }
        if (first == parts.Length)
            throw new FormatException($"\"{value}\" has no colour");
        return new Gradient(ParseStops(parts[first..]), angle, spot);
    }

    /// <summary>A paint for a box of this size whose upper-left corner is zero and whose y goes down.</summary>
    internal SKShader ToShader(float width, float height)
    {
        if (Stops.Count == 1)
            return SKShader.CreateColor(Stops[0].Color);
        var colors = Stops.Select(static stop => (SKColor)stop.Color).ToArray();
        var places = Stops.Select(static stop => stop.At).ToArray();
        if (Spot is { } spot)
        {
            var radius = Math.Max(0.01f, spot.RadiusX.Of(width));
            var stretch = SKMatrix.CreateScaleTranslation(1, spot.RadiusY.Of(height) / radius, spot.X.Of(width), spot.Y.Of(height));
            return SKShader.CreateRadialGradient(SKPoint.Empty, radius, colors, places, SKShaderTileMode.Clamp, stretch);
        }
        // The line runs through the middle, so long that the corners get the first and the last colour.
        var (right, up) = MathF.SinCos(Angle * MathF.PI / 180);
        var half = (MathF.Abs(width * right) + MathF.Abs(height * up)) / 2;
        var (x, y) = (width / 2, height / 2);
        return SKShader.CreateLinearGradient(new SKPoint(x - right * half, y + up * half), new SKPoint(x + right * half, y - up * half),
            colors, places, SKShaderTileMode.Clamp);
    }

    private static Spot ParseSpot(string part)
    {
        var lengths = Array.ConvertAll(LookValue.Words(part)[1..], Length.Parse);
        return lengths.Length switch
        {
            3 => new Spot(lengths[0], lengths[1], lengths[2], lengths[2]),
            4 => new Spot(lengths[0], lengths[1], lengths[2], lengths[3]),
            _ => throw new FormatException($"\"{part}\" is not a middle and one radius or two"),
        };
    }

    /// <summary>Colours without a place of their own lie evenly between their neighbours.</summary>
    private static GradientStop[] ParseStops(string[] parts)
    {
        var stops = new GradientStop[parts.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            var words = LookValue.Words(parts[i]);
            if (words.Length is 0 or > 2 || (words.Length == 2 && !words[1].EndsWith('%')))
                throw new FormatException($"\"{parts[i]}\" is not a colour with a place like 48%");
            var at = words.Length == 2 ? LookValue.Number(words[1][..^1]) / 100 : float.NaN;
            stops[i] = new GradientStop(LookValue.Color(words[0]), at);
        }
        if (float.IsNaN(stops[0].At))
            stops[0] = stops[0] with { At = 0 };
        if (float.IsNaN(stops[^1].At))
            stops[^1] = stops[^1] with { At = 1 };
        for (var i = 1; i < stops.Length; i++)
        {
            if (!float.IsNaN(stops[i].At))
                continue;
            var next = i;
            while (float.IsNaN(stops[next].At))
                next++;
            stops[i] = stops[i] with { At = stops[i - 1].At + (stops[next].At - stops[i - 1].At) / (next - i + 1) };
        }
        return stops;
    }
}
