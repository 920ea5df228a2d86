namespace Qel.Brenlo;

/// <summary>Which chips lie where stakes were made before the player came.</summary>
public static class StakeChips
{
    /// <summary>What more there is, is told by the sum beside them.</summary>
    private const int MostLaid = 6;

    /// <summary>The fewest chips that make up a sum, the dearest first, by their places among the stakes.</summary>
    public static List<int> Of(long sum, List<int> stakes)
    {
        var chips = new List<int>();
        for (var place = stakes.Count - 1; place >= 0; place--)
            for (; sum >= stakes[place] && chips.Count < MostLaid; sum -= stakes[place])
                chips.Add(place);
        return chips;
    }
}
