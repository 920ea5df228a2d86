namespace Qel.Protocol;

/// <summary>The rules of inviting; "||" and "&amp;&amp;" break the line.</summary>
public class InviteRulesModel
{
    public string? rules { get; set; }
}
