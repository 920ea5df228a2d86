namespace Server.Football;

/// <summary>All that is settled about a match before it is played. Odds come from the rates and lengths, never from the chances.</summary>
internal sealed record Plan
{
    /// <summary>The seconds of one half of extra time.</summary>
    public const int ExtraHalf = 15 * 60;

    public required int Id { get; init; }

    public required CompetitionSettings Competition { get; init; }

    public required Team Home { get; init; }

    public required Team Away { get; init; }

    /// <summary>Unix seconds.</summary>
    public required long KickOff { get; init; }

    /// <summary>The seconds of each half with its added time, and of the break between them.</summary>
    public required (int First, int Break, int Second) Lengths { get; init; }

    /// <summary>Goals to be expected in a second.</summary>
    public required (double Home, double Away) Rates { get; init; }

    /// <summary>Oldest first. Those of extra time are played only if it comes to that.</summary>
    public required IReadOnlyList<Chance> Chances { get; init; }

    /// <summary>The second after the kick-off at which the match is given up; below 0 it never begins.</summary>
    public int? CalledOffAt { get; init; }

    /// <summary>Seconds after the kick-off in which no bet is taken, whatever happens on the pitch.</summary>
    public (int From, int To) Pause { get; init; }

    public bool HasJackpot { get; init; }

    /// <summary>Tenths of a percent on top of every win.</summary>
    public int ExtraBonus { get; init; }

    public int RegularSeconds => Lengths.First + Lengths.Second;
}
