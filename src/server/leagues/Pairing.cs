namespace Server.Leagues;

/// <summary>Two teams that meet, and the chance that the home team wins, from which both the odds and the winner follow.</summary>
internal sealed record Pairing(Team Home, Team Guest, double Chance, decimal PayBack)
{
    /// <summary>No team is ever more of a favourite than three to one.</summary>
    private const double LeastChance = 0.25;

    /// <summary>How far the form of the day moves a chance.</summary>
    private const double Form = 0.08;

    /// <summary>Pairs teams in their order: the first with the second, and so on.</summary>
    public static List<Pairing> Of(IEnumerable<Team> teams, decimal payBack, Random random) =>
        [.. teams.Chunk(2).Select(pair => new Pairing(pair[0], pair[1], ChanceOf(pair[0], pair[1], random), payBack))];

    /// <summary>What a coin on the team brings when it wins, the coin included.</summary>
    public decimal OddsOf(Team team) => Math.Round(PayBack / (decimal)(team == Home ? Chance : 1 - Chance), 2, MidpointRounding.ToZero);

    /// <summary>Decides the match.</summary>
    public Team DrawWinner(Random random) => random.NextDouble() < Chance ? Home : Guest;

    private static double ChanceOf(Team home, Team guest, Random random)
    {
        var usual = (double)home.Strength / (home.Strength + guest.Strength);
        var today = usual + (random.NextDouble() * 2 - 1) * Form;
        return Math.Clamp(today, LeastChance, 1 - LeastChance);
    }
}
