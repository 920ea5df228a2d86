namespace Qel.Protocol;

/// <summary>One section of a league's rules.</summary>
public class RuleItem
{
    public string? title { get; set; }
    public string? content { get; set; }
}
