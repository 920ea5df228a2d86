namespace Qel.Brenlo;

/// <summary>Keeps some answers for the next start.</summary>
public static class AppNetResponseCacheManager
{
    /// <summary>The start-up advert that was shown last.</summary>
    public static int LastPlayIndex { get; set; } = -1;
}
