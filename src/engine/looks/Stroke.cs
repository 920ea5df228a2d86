namespace Engine;

/// <summary>A line of some width: an edge, a border, a light. Without width there is none.</summary>
public readonly record struct Stroke(float Width, Gradient? Fill)
{
    public bool IsNone => Width <= 0 || Fill is null;

    internal static Stroke Parse(string value)
    {
        if (value == "none")
            return default;
        var blank = value.IndexOf(' ');
        if (blank < 0)
            throw new FormatException($"\"{value}\" is not a width and a colour");
        return new Stroke(LookValue.Number(value[..blank]), Gradient.Parse(value[(blank + 1)..].Trim()));
    }
}
