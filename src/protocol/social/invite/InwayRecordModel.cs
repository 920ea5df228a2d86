namespace Qel.Protocol;

/// <summary>One sum on the way.</summary>
public class InwayRecordModel
{
    public long uid { get; set; }
    public string? userName { get; set; }
    public double money { get; set; } // dollars
    public long created { get; set; }
}
