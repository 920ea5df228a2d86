namespace Corvane;

/// <summary>Gets videos by address through their cache.</summary>
public static class TempVideoDownloadManager
{
    public static bool IsAlreadyDownload(string? videoUri) => false;
}
