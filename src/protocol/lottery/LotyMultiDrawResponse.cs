/// <summary>An order for several consecutive draws. Amounts are coins.</summary>
public class LotyMultiDrawResponse
{
    public int id { get; set; }
    public int createdAt { get; set; } // Unix seconds
    public int issue { get; set; } // the first issue
    public string? openCode { get; set; } // the latest draw
    public int status { get; set; } // 1 open, 2 settled, 3 stopped by a win, 4 cancelled
    public int type { get; set; } // 1 plays every draw, 2 stops after a win
    public int lines { get; set; }
    public int multiple { get; set; }
    public int issueCount { get; set; } // draws ordered
    public int curCount { get; set; } // draws done
    public int curIssue { get; set; }
    public double amount { get; set; }
    public float bonus { get; set; }
    public string[]? betCodes { get; set; }
}
