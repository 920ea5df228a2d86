namespace Server.Football;

/// <summary>The goals of both teams.</summary>
internal readonly record struct Score(int Home, int Away)
{
    public int Total => Home + Away;

    /// <summary>By how many goals the home team leads.</summary>
    public int Lead => Home - Away;

    public override string ToString() => $"{Home}:{Away}";
}
