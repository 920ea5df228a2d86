/*
 * Adds the dividend's fields directly to NewsReply, so in JSON they sit at the top level, not in a
 * nested payload.
 */
namespace Qel.Protocol;

/// <summary>The news of yesterday's dividend.</summary>
public class DividendRecordModel : NewsReply
{
    public int id { get; set; }
    public long uid { get; set; }
    public int dividendType { get; set; }
    public int dividendAt { get; set; }
    public double amount { get; set; } // dollars
    public long createdAt { get; set; }
    public long updatedAt { get; set; }
}
