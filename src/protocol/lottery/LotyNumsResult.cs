/// <summary>The result of one checked line.</summary>
public class LotyNumsResult
{
    public string? openCode { get; set; } // the line as it was sent
    public int matches { get; set; } // numbers that match the draw
    public double prize { get; set; } // coins
}
