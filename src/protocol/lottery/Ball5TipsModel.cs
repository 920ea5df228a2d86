/// <summary>Hot and cold numbers of a play type.</summary>
public class Ball5TipsModel
{
    public int playType { get; set; }
    public string? mostCode { get; set; } // numbers joined by commas
    public string? leastCode { get; set; }
}
