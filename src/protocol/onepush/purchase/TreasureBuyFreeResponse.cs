namespace Qel.Protocol;

/// <summary>The answer to a request for a free order.</summary>
public class TreasureBuyFreeResponse
{
    public GetFreeType Type { get; set; }
    public int Count { get; set; }
}
