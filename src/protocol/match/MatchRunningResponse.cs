namespace Qel.Protocol;

/// <summary>How many matches are being played.</summary>
public class MatchRunningResponse
{
    public int? running { get; set; }
}
