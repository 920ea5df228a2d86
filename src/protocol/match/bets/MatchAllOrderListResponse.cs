namespace Qel.Protocol;

/// <summary>A match with all orders of the user on it.</summary>
public class MatchAllOrderListResponse
{
    public MatchModelResponce? match { get; set; }
    public List<MatchOrderResponse> orders { get; set; } = [];
}
