namespace Qel.Brenlo;

/// <summary>The three lists of tasks.</summary>
public enum TaskMenuEnum
{
    None = -1,
    Novice = 0,
    Daily = 1,
    Growth = 2,
}
