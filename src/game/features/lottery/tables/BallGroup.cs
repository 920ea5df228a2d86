namespace Qel.Brenlo;

/// <summary>
/// Balls of an input card from which some places of its line are filled. With one place, a new pick replaces the old one; with several, it
/// takes the first empty place, and none when they are full.
/// </summary>
public sealed record BallGroup(string ParentName, IReadOnlyList<int> Numbers, int FirstPlace, int Places)
{
    private IEnumerable<int> Range => Enumerable.Range(FirstPlace, Places);

    public bool Holds(List<int> line, int number) => Range.Any(place => line[place] == number);

    /// <summary>Picks a number, or takes it back if it is picked.</summary>
    public void Tap(List<int> line, int number)
    {
        var picked = line.IndexOf(number, FirstPlace, Places);
        if (picked >= 0)
        {
            line[picked] = LineTables.Empty;
            return;
        }
        // A single place takes the new number in place of the old one.
        var free = Places == 1 ? FirstPlace : line.IndexOf(LineTables.Empty, FirstPlace, Places);
        if (free >= 0)
            line[free] = number;
    }

    /// <summary>Puts its numbers into rising order; empty places stay where they are.</summary>
    public void Sort(List<int> line)
    {
        var filled = Range.Where(place => line[place] >= 0).ToList();
        foreach (var (place, number) in filled.Zip([.. filled.Select(place => line[place]).Order()]))
            line[place] = number;
    }
}
