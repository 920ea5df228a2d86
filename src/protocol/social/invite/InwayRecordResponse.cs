namespace Qel.Protocol;

/// <summary>Sums on the way.</summary>
public class InwayRecordResponse
{
    public string? noticeTitle { get; set; }
    public List<InwayRecordModel> list { get; set; } = [];
}
