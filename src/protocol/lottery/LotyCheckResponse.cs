/// <summary>What checked lines would have won in an issue.</summary>
public class LotyCheckResponse
{
    public List<LotyNumsResult> results { get; set; } = [];
    public int issue { get; set; }
    public long openTime { get; set; } // Unix seconds
    public string? openCode { get; set; }
}
