namespace Corvane.UI;

/// <summary>Draws its node smaller as long as its parent has no room for it, as in a low window.</summary>
public class ShrinkToFit : Component
{
    /// <summary>An ornament that would be smaller than this share of its size isn't seen at all.</summary>
    [Stored] public float Least { get; set; }

    protected override void OnActivated() => Fit();

    protected override void OnLateFrame() => Fit();

    private void Fit()
    {
        if (Object.Parent is not { } parent || Rect.Size is not { X: > 0, Y: > 0 } wanted)
            return;
        var scale = Math.Clamp(Math.Min(parent.Rect.Size.X / wanted.X, parent.Rect.Size.Y / wanted.Y), 0.1f, 1);
        if (scale < Least)
            scale = 0;
        if (Rect.Scale.X != scale)
            Rect.Scale = new(scale);
    }
}
