/// <summary>An order with its result. Times are Unix seconds, amounts are coins.</summary>
public class LotyProjectResponse
{
    public string? projectNo { get; set; }
    public long openTime { get; set; }
    public int createdAt { get; set; }
    public int issue { get; set; }
    public string? openCode { get; set; } // empty before the draw
    public int status { get; set; } // as in ProjectStatus
    public int lines { get; set; }
    public int multiple { get; set; }
    public int issueCount { get; set; }
    public int choiceFrom { get; set; } // how the numbers were chosen; the order's form calls it "choiceForm"
    public double amount { get; set; }
    public int bonus { get; set; }
    public int orderCount { get; set; }
    public List<LotyProOrderViewModel> orders { get; set; } = [];
}
