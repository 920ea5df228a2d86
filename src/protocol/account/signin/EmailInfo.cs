namespace Qel.Protocol;

/// <summary>A verification mail was sent.</summary>
public class EmailInfo
{
    public int timeLeft { get; set; } // seconds until another may be asked for
    public string? code { get; set; }
}
