namespace Engine;

/// <summary>Something that goes on over several frames and can be looked at in each.</summary>
public interface IOperation
{
    /// <summary>0 to 1.</summary>
    float Progress { get; }

    bool IsDone { get; }
}
