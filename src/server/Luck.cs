namespace Server;

/// <summary>Draws among things that are not equally likely.</summary>
internal static class Luck
{
    /// <summary>One of the items, each as often as its share of all weights says.</summary>
    public static T Pick<T>(this Random random, IReadOnlyList<T> items, Func<T, int> weightOf) => items[random.PickIndex(items, weightOf)];

    /// <summary>The place of such an item in its list.</summary>
    public static int PickIndex<T>(this Random random, IReadOnlyList<T> items, Func<T, int> weightOf)
    {
        var left = random.Next(items.Sum(weightOf));
        for (var index = 0; ; index++)
        {
            left -= weightOf(items[index]);
            if (left < 0)
                return index;
        }
    }
}
