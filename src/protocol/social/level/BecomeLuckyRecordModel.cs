namespace Qel.Protocol;

/// <summary>A user who became a lucky member. Times are Unix seconds.</summary>
public class BecomeLuckyRecordModel
{
    public int id { get; set; }
    public long uid { get; set; }
    public string? userName { get; set; }
    public int becomeAt { get; set; }
    public int endAt { get; set; }
    public LuckyType luckyManType { get; set; }
    public long createdAt { get; set; }
    public long updatedAt { get; set; }
}
