/// <summary>The issue on sale, and the one before it. Times are Unix seconds, prices and prizes are coins.</summary>
public class LotyIssueResponse
{
    public long prevIssue { get; set; }
    public int prevOpenTime { get; set; }
    public int prevStopTime { get; set; } // end of sales
    public string? prevOpenCode { get; set; }
    public string? openCode { get; set; }
    public string[]? codeBlack { get; set; } // numbers, or pairs "1,2", that can't be ordered together
    public int issue { get; set; }
    public long stopTime { get; set; } // end of sales
    public long openTime { get; set; }
    public int[]? machineCount { get; set; }
    public int[]? multipleList { get; set; }
    public int[]? multiDrawList { get; set; } // numbers of consecutive draws on offer
    public int maxDraw { get; set; } // most consecutive draws
    public int linePrice { get; set; } // for one line, one draw and multiplier 1
    public int maxMultiple { get; set; }
    public int jackpot { get; set; }
    public int[]? pickJackpots { get; set; } // the prize of each play type, in their order
    public int maxLines { get; set; }
    public int freeCount { get; set; } // free lines the user may still place
}
