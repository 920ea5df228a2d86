namespace Qel.Brenlo;

/// <summary>Keeps the number on a ball as large as the ball allows, whatever size a list gives it.</summary>
public class BallNumber : Component
{
    /// <summary>The size of the type, as a share of its node's height.</summary>
    private const float Share = 0.74f;

    protected override void OnActivated() => Fit();

    protected override void OnLateFrame() => Fit();

    private void Fit() => Object.Get<Text>()!.FontSize = Math.Max(1, (int)(Rect.Size.Y * Share));
}
