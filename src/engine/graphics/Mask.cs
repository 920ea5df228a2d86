namespace Engine;

/// <summary>Cuts off drawing and touches of everything below it at its rectangle.</summary>
public sealed class Mask : Component
{
    private float corner;

    /// <summary>Rounds the cut.</summary>
    [Stored] public float Corner { get => corner; set { corner = value; Object?.Touch(); } }
}
