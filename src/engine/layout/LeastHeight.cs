using System.Numerics;

namespace Engine;

/// <summary>
/// Fills its parent, but is never laid out lower than so many units: on a lower screen everything in it is drawn smaller.
/// </summary>
public sealed class LeastHeight : Component
{
    [Stored] public float Units { get; set; }

    /// <summary>Whether it is laid out broader then, and so fills its parent from side to side.</summary>
    [Stored] public bool Broad { get; set; }

    protected override void OnActivated()
    {
        Screen.Changed += Fit;
        Fit();
    }

    protected override void OnDeactivated() => Screen.Changed -= Fit;

    private void Fit()
    {
        if (Object.Parent?.Rect.Size is not { Y: > 0 } room)
            return;
        var share = MathF.Min(1, room.Y / Units);
        Rect.Scale = new Vector2(share);
        Rect.SetSize(Axis.Vertical, room.Y / share);
        if (Broad)
            Rect.SetSize(Axis.Horizontal, room.X / share);
    }
}
