namespace Qel.Brenlo;

/// <summary>The kinds of bet that a throw wins.</summary>
public enum SicboResultUsage
{
    Small = 1,
    Big = 2,
    Odd = 4,
    Event = 8, // even
    AnyTriple = 16,
    Double = 32,
}
