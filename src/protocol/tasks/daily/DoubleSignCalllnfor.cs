namespace Qel.Protocol;

/// <summary>What a partner's app sends along with a player who is to sign in here.</summary>
public class DoubleSignCalllnfor
{
    public string? signUrl { get; set; }
    public string? returnUrl { get; set; }
}
