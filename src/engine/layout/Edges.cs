/*
 * Pairs opposite edges into sums that Column adds to wishes and subtracts from sizes.
 */
namespace Engine;

/// <summary>Distances from the four edges.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public Edges(float all) : this(all, all, all, all) { }

    public float Across => Left + Right;
    public float Down => Top + Bottom;
}
