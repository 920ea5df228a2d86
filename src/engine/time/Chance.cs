namespace Engine;

/// <summary>Random numbers of the app's pictures and moves; tests set the seed.</summary>
public static class Chance
{
    private static Random random = new();
    private static int seed;

    /// <summary>Setting it starts the same row of numbers again.</summary>
    public static int Seed
    {
        get => seed;
        set
        {
            seed = value;
            random = new Random(value);
        }
    }

    /// <summary>A whole number, the upper end left out.</summary>
    public static int Between(int from, int below) => from >= below ? from : random.Next(from, below);

    /// <summary>A number between the two.</summary>
    public static float Between(float from, float to) => from + (to - from) * random.NextSingle();
}
