/// <summary>A line ordered.</summary>
public class LotyOrderViewModel
{
    public int id { get; set; }
    public string? orderNo { get; set; }
    public string? betCode { get; set; }
    public double amount { get; set; } // coins
    public long submited { get; set; } // Unix seconds
}
