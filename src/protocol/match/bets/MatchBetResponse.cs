namespace Qel.Protocol;

/// <summary>The answer to a bet and to a cash-out.</summary>
public class MatchBetResponse
{
    public double coin { get; set; } // the user's balance afterwards
    public int submittedTime { get; set; } // Unix seconds
    public string? tips { get; set; }
    public long projectId { get; set; }
    public int advertBounsMax { get; set; } // most coins that a video can add; 0 offers none
    public List<MatchBetOrderResponse> orders { get; set; } = [];
}
