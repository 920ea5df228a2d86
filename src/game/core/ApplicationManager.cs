namespace Corvane;

/// <summary>Facts about the app that everything may read.</summary>
public static class ApplicationManager
{
    /// <summary>Whether diagnostic lines are written.</summary>
    public static bool mIsDebugLog { get; set; } = true;
}
