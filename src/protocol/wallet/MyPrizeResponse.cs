namespace Qel.Protocol;

/// <summary>A prize that the user has won.</summary>
public class MyPrizeResponse
{
    public int id { get; set; }
    public string? thirdAccount { get; set; } // card number of a virtual prize
    public string? thirdKey { get; set; } // its password
    public string? mobile { get; set; }
    public string? name { get; set; }
    public string? address { get; set; }
    public string? expressName { get; set; }
    public string? expressNo { get; set; }
    public string? tips { get; set; }
    public RequireInfoType requireInfo { get; set; }
    public int issue { get; set; } // the draw that it was won in
    public PrizeStatus status { get; set; }
    public string? statusText { get; set; }
    public string? goodsIcon { get; set; }
    public string? title { get; set; }
    public string? specifications { get; set; }
    public int num { get; set; }
    public BusiType itemId { get; set; }
    public double itemNum { get; set; } // dollars for cash
    public string? shortName { get; set; }
    public long time { get; set; }
    public int unitPrice { get; set; }
}
