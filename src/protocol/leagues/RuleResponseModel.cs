namespace Qel.Protocol;

/// <summary>The rules of a simulated league.</summary>
public class RuleResponseModel
{
    public string? ruleTitle { get; set; }
    public List<RuleItem> ruleItem { get; set; } = [];
}
