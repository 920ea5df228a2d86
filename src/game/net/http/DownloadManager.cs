namespace Corvane;

/// <summary>Fetches files, the most wanted first.</summary>
public sealed class DownloadManager : Single<DownloadManager>, IUpdateTick
{
    public void UpdateTick(float currentTime) { }
}
