namespace Qel.Protocol;

/// <summary>An amount of cash.</summary>
public class Money
{
    public double money { get; set; } // dollars
}
