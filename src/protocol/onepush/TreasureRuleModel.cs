namespace Qel.Protocol;

/// <summary>The rules of the draws.</summary>
public class TreasureRuleModel
{
    public string? title { get; set; }
    public List<string>? contents { get; set; } // one paragraph each
}
