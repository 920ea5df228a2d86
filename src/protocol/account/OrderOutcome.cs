namespace Qel.Protocol;

/// <summary>What has become of an order whose answer got lost.</summary>
public class OrderOutcome
{
    public int status { get; set; } // of its answer; 200 = carried out, 0 = it never arrived, and its number is out of use
    public string? answer { get; set; } // as it was sent
    public string? text { get; set; } // what was done, for a player who has left the page
    public AccountMemberInfo? memberInfo { get; set; } // the balances of now, and what the order has given
}
