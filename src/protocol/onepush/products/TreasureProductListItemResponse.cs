namespace Qel.Protocol;

/// <summary>A product and its current issue. Times are Unix seconds.</summary>
public class TreasureProductListItemResponse
{
    public int issueId { get; set; }
    public long issue { get; set; }
    public int pubId { get; set; } // the offer, which runs issue after issue
    public string? title { get; set; }
    public string? specifications { get; set; }
    public string? icon { get; set; }
    public List<string>? banner { get; set; } // picture URLs
    public double unitPrice { get; set; } // dollars
    public int totalUnit { get; set; }
    public int leftUnit { get; set; }
    public LotyIssueStatus status { get; set; }
    public long startTime { get; set; }
    public long endTime { get; set; }
    public long openTime { get; set; }
    public int goodsId { get; set; }
    public TreasureLastIssuseInfor? lastIssue { get; set; }
    public int isOpenStatus { get; set; } // set by the app: 1 once a video has unlocked it
}
