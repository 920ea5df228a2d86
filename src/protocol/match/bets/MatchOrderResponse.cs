namespace Qel.Protocol;

/// <summary>An order of the user on a match. Amounts are coins, prices are odds, times are Unix seconds.</summary>
public class MatchOrderResponse
{
    public long id { get; set; }
    public long uid { get; set; }
    public long projectId { get; set; }
    public string? orderNo { get; set; }
    public int matchId { get; set; }
    public long matchTime { get; set; }
    public int marketId { get; set; }
    public GameRuleType playType { get; set; }
    public int selection { get; set; } // selectionId of the option
    public double v1 { get; set; } // as in the option; a cash-out sends them back
    public double v2 { get; set; }
    public double v3 { get; set; }
    public string? placedResult { get; set; } // opaque to the app: a cash-out sends it back unchanged
    public double requestPrice { get; set; }
    public long requestAmount { get; set; } // stake asked for
    public long fillAmount { get; set; } // stake taken
    public double fillPrice { get; set; }
    public string? settleResult { get; set; }
    public double baseBonus { get; set; }
    public double bonus { get; set; } // paid at settlement: the order has won when it exceeds fillAmount
    public double cashOutBonus { get; set; } // paid at cash-out
    public long submittedTime { get; set; }
    public long rewardTime { get; set; }
    public ProjectStatus status { get; set; }
    public int resultCode { get; set; }
    public long createdAt { get; set; }
    public string? playName { get; set; }
    public string? selectionName { get; set; }
}
