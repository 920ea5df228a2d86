namespace Qel.Protocol;

/// <summary>The new state of a prize.</summary>
public class PrizeSetResponse
{
    public string? tips { get; set; }
    public PrizeStatus status { get; set; }
    public string? statusText { get; set; }
}
