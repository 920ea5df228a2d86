namespace Qel.Brenlo;

/// <summary>The ways to gain experience.</summary>
public enum LevelEntry
{
    Recharge = 1,
    Invite = 2,
    Task = 3,
    Level = 4, // an avatar frame
}
