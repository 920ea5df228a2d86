namespace Corvane;

/// <summary>How far a download is; from <see cref="Error"/> on it has ended.</summary>
public enum TaskStateEum
{
    None = 0,
    Initialed = 1,
    Running = 2,
    Error = 10,
    Cancel = 11,
    Complete = 12,
}
