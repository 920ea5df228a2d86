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

    /// <summary>
    /// Those that grow take what is left over, by weight, and give way by weight when there is too little. Where one reaches its limit, the
    /// others share the rest.
    /// </summary>
    public static List<float> Share(List<float> wishes, List<float> weights, List<float> least, List<float> most, float room, float gap)
    {
        for (var isShared = false; !isShared;)
        {
            var left = room - Total(wishes, gap);
            var weight = weights.Sum();
            isShared = true;
            for (var i = 0; i < wishes.Count; i++)
            {
                if (weights[i] <= 0)
                    continue;
                var wanted = wishes[i] + left * weights[i] / weight;
                wishes[i] = Math.Max(least[i], Math.Min(most[i], wanted));
                if (wishes[i] == wanted)
                    continue;
                weights[i] = 0;
                isShared = false;
            }
        }
        return wishes;
    }
}
