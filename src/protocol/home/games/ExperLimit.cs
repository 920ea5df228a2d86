namespace Qel.Protocol;

/// <summary>Whether the player's experience has reached its cap.</summary>
public enum ExperLimit
{
    NoUpperLimit = 0,
    UpperLimit = 1,
}
