namespace Qel.Protocol;

/// <summary>Who and where, as far as the event has it.</summary>
public class MatchCaseDetail
{
    public MatchCasePlayerModel? playerPrimary { get; set; }
    public MatchCaseReason? caseReason { get; set; }
    public MatchCasePlayerModel? playerSecondary { get; set; }
    public MatchCaseBallPositon? ballPosition { get; set; }
}
