using System.Numerics;

namespace Engine;

/// <summary>
/// Fills its parent, but is never laid out lower than so many units: on a lower screen everything in it is drawn smaller.
/// </summary>
public sealed class LeastHeight : Component
{
    [Stored] public float Units { get; set; }

    protected override void OnActivated()
    {
        Screen.Changed += Fit;
        Fit();
    }

    protected override void OnDeactivated() => Screen.Changed -= Fit;

    private void Fit()
    {
        if (Object.Parent?.Rect.Size.Y is not (> 0 and var room))
            return;
        var share = MathF.Min(1, room / Units);
        Rect.Scale = new Vector2(share);
        Rect.SetSize(Axis.Vertical, room / share);
    }
}
