namespace Qel.Brenlo;

/// <summary>The wheel whose prize is doubled.</summary>
public enum TurntableType
{
    HomeTurntable = 1,
    TaskSignInTurntable = 2,
}
