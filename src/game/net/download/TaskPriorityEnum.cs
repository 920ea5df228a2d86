namespace Corvane.NetWorkEx;

/// <summary>How much a download is wanted; more comes first.</summary>
public enum TaskPriorityEnum
{
    None = 0,
    LowLevel = 1,
    Normal = 10,
    HighLevel = 50,
    Immediately = 100,
}
