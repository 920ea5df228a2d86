namespace Qel.Protocol;

/// <summary>Whether a level is in use.</summary>
public enum LevelStatus
{
    None = 0,
    Use = 1,
}
