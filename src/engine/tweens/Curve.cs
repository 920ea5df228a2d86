namespace Engine;

/// <summary>A line through keys, cubic between them and flat beyond the ends.</summary>
public sealed class Curve(params CurveKey[] keys)
{
    public IReadOnlyList<CurveKey> Keys => keys;

    /// <summary>The value at a time.</summary>
    public float At(float t)
    {
        if (keys.Length == 0)
            return 0;
        var next = Array.FindIndex(keys, key => key.Time > t);
        if (next <= 0)
            return next == 0 ? keys[0].Value : keys[^1].Value;
        var (from, to) = (keys[next - 1], keys[next]);
        var length = to.Time - from.Time;
        var share = (t - from.Time) / length;
        var left = 1 - share;
        return (1 + 2 * share) * left * left * from.Value + share * left * left * length * from.SlopeOut
            + share * share * (3 - 2 * share) * to.Value - share * share * left * length * to.SlopeIn;
    }
}
