namespace Qel.Protocol;

/// <summary>Why an event happened.</summary>
public class MatchCaseReason
{
    public string? caseReason { get; set; }
}
