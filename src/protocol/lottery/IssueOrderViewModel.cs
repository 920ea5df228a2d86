/// <summary>One draw of an order for several.</summary>
public class IssueOrderViewModel
{
    public string? betCode { get; set; }
    public float bonus { get; set; } // coins
    public int createdAt { get; set; } // Unix seconds
    public int issue { get; set; }
    public int status { get; set; } // 1 open, 2 settled, 4 cancelled
}
