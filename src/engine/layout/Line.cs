namespace Engine;

/// <summary>The sum that rows and columns share: lengths along one line.</summary>
internal static class Line
{
    public static float Total(List<float> lengths, float gap)
    {
        var total = Math.Max(0, lengths.Count - 1) * gap;
        foreach (var length in lengths)
            total += length;
        return total;
    }

    /// <summary>Those that grow take what is left over, by weight, and give way by weight when there is too little.</summary>
    public static List<float> Share(List<float> wishes, List<float> weights, List<float> least, List<float> most, float room, float gap)
    {
        var left = room - Total(wishes, gap);
        var weight = weights.Sum();
        if (left == 0 || weight == 0)
            return wishes;
        for (var i = 0; i < wishes.Count; i++)
            wishes[i] = Math.Max(least[i], Math.Min(most[i], wishes[i] + left * weights[i] / weight));
        return wishes;
    }
}
