namespace Qel.Protocol;

/// <summary>An order that a bet created.</summary>
public class MatchBetOrderResponse
{
    public int id { get; set; }
    public string? orderNo { get; set; }
    public double coin { get; set; } // the stake, or what a cash-out has paid
    public double fillPrice { get; set; } // odds
    public int submittedTime { get; set; } // Unix seconds
}
