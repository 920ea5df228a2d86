using static Qel.Protocol.Rules.SicboRules;

namespace Server.MiniGames;

/// <summary>Three dice as they have fallen.</summary>
internal readonly record struct Throw(int First, int Second, int Third)
{
    private int Total => First + Second + Third;

    private bool IsTriple => First == Second && Second == Third;

    /// <summary>Throws fair dice.</summary>
    public static Throw By(Random random) => new(random.Next(1, 7), random.Next(1, 7), random.Next(1, 7));

    /// <summary>What a coin on a field brings. A triple counts for its total and double, not as odd or even, small or big.</summary>
    public decimal PaysOn(int field) => field switch
    {
        < FirstDouble => Total == field - FirstTotal + 4,
        < Odd => ((int[])[First, Second, Third]).Count(face => face == field - FirstDouble + 1) >= 2,
        Odd => !IsTriple && Total % 2 == 1,
        Even => !IsTriple && Total % 2 == 0,
        Small => !IsTriple && Total <= 10,
        Big => !IsTriple && Total >= 11,
        _ => IsTriple,
    } ? Pays[field] : 0;

    /// <summary>As the app reads it: "1|6|3".</summary>
    public override string ToString() => $"{First}|{Second}|{Third}";
}
