namespace Corvane;

/// <summary>Gets pictures by address through the lasting cache.</summary>
public static class RealtimeImageDownloadHelper
{
    public static bool IsAlreadyDownload(string? textureUri) => false;
}
