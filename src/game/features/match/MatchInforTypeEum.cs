namespace Qel.Brenlo;

/// <summary>The tabs of the match list.</summary>
public enum MatchInforTypeEum
{
    None = -1,
    All = 0,
    Hot = 1,
    MyTrade = 2,
}
