namespace Qel.Brenlo;

/// <summary>What has become of the player's own numbers.</summary>
public enum OnePushStatus
{
    Win = 0,
    NoWin = 1,
    Cash = 2, // paid back
    None = 3,
}
