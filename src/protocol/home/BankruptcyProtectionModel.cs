namespace Qel.Protocol;

/// <summary>The offer of coins for cash to a player who ran out of them.</summary>
public class BankruptcyProtectionModel
{
    public float costMoney { get; set; } // dollars
    public int coinNum { get; set; }
    public string? coinPic { get; set; }
}
