namespace Qel.Protocol;

/// <summary>One sum earned by inviting.</summary>
public class MoneyReocrdModel
{
    public string? title { get; set; }
    public long createdAt { get; set; }
    public double money { get; set; } // dollars
}
