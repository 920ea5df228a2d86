namespace Qel.Protocol;

/// <summary>A ranking.</summary>
public class RankResponseModel
{
    public List<RankInfo> list { get; set; } = [];
    public RankInfo? my { get; set; } // absent when the user has no place
    public int settledAt { get; set; } // 0 = no count-down
}
