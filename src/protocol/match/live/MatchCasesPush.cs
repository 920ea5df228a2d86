namespace Qel.Protocol;

/// <summary>The push that carries what has just happened in a match.</summary>
public class MatchCasesPush
{
    public MatchLiveCaseModel? cases { get; set; }
}
