namespace Engine;

/// <summary>A box drawn by a named look: gradients, corners, edges, light and shadow.</summary>
public sealed class Box : Graphic
{
    private string look = "";

    /// <summary>Names of looks, parted by blanks; later ones win.</summary>
    [Stored] public string Look { get => look; set => Change(ref look, value); }
}
