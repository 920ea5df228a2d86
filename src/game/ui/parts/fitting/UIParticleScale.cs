namespace Corvane.UI;

/// <summary>Makes the effects below it smaller on screens that are narrower than the one they were made for.</summary>
public sealed class UIParticleScale : Component
{
    [Stored] public float designWidth = 750;
    [Stored] public float designHeight = 1334;

    protected override void OnStart() => AutoAdapter();

    private void AutoAdapter()
    {
        if (designWidth == 0 || designHeight == 0)
            return;
        var narrower = Screen.Size.X / Screen.Size.Y / (designWidth / designHeight);
        foreach (var effect in Object.Below<Emitter>())
            effect.Rect.Scale *= Math.Min(narrower, 1);
    }
}
