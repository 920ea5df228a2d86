namespace Corvane;

/// <summary>A script has failed, or has asked for what it may not have.</summary>
public sealed class LuaException(string message) : Exception(message)
{
    /// <summary>Whether it was stopped because it would not end.</summary>
    public bool IsEndless { get; init; }
}
