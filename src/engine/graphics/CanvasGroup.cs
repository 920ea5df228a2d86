namespace Engine;

/// <summary>Fades everything below it as one picture.</summary>
public sealed class CanvasGroup : Component
{
    private float alpha = 1;

    [Stored] public float Alpha { get => alpha; set { alpha = value; Object?.Touch(); } }
}
