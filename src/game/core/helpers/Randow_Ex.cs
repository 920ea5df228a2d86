namespace Corvane;

public static class Randow_Ex
{
    /// <summary>So many different whole numbers, max left out, in the order drawn.</summary>
    public static int[] GetRandoms(int sum, int min, int max)
    {
        var drawn = new List<int>(sum);
        while (drawn.Count < sum)
            drawn.AddUnique(Chance.Between(min, max));
        return [.. drawn];
    }
}
