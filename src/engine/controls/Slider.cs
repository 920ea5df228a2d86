namespace Engine;

/// <summary>A bar with a marker that code moves; it is not dragged.</summary>
public sealed class Slider : Component
{
    /// <summary>0 to 1.</summary>
    [Stored] public float Value { get; set; }
}
