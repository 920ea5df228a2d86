namespace Engine;

/// <summary>The radii of the four corners; beyond half the box they make it round.</summary>
public readonly record struct Corners(float TopLeft, float TopRight, float BottomRight, float BottomLeft)
{
    public Corners(float all) : this(all, all, all, all) { }

    internal static Corners Parse(string value)
    {
        var numbers = Array.ConvertAll(LookValue.Words(value), LookValue.Number);
        return numbers.Length switch
        {
            1 => new Corners(numbers[0]),
            4 => new Corners(numbers[0], numbers[1], numbers[2], numbers[3]),
            _ => throw new FormatException($"\"{value}\" is not one corner or four"),
        };
    }
}
