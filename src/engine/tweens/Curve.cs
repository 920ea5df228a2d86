namespace Engine;

/// <summary>A line through keys, cubic between them and flat beyond the ends.</summary>
public sealed class Curve(params CurveKey[] keys)
{
    public IReadOnlyList<CurveKey> Keys => keys;

    /// <summary>The value at a time.</summary>
    public float At(float t) => throw new NotImplementedException();
}
