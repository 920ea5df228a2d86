namespace Qel.Protocol;

/// <summary>A ranking of a match's bettors, best first.</summary>
public class MatchRankInfoList
{
    public List<MatchRankInfoModel> list { get; set; } = [];
    public MatchRankInfoModel? my { get; set; } // the user's own place, if any
}
