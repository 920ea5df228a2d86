namespace Qel.Protocol;

/// <summary>How many orders the user has on a match.</summary>
public class MatchAllOrderNumResponse
{
    public int num { get; set; }
}
