using Engine;

namespace Corvane;

/// <summary>Addresses that failed, so that they are not asked for again and again: the more often, the longer is the pause, and at last for good.</summary>
internal sealed class DownloadFailRecords
{
    private const int MostFailures = 5;

    private readonly Dictionary<string, (int Times, int LastTimeSeconds)> s_AllDownloadFailRecords = [];

    private static int Now => (int)Clock.RealTime;

    public bool IsBlocked(string url)
    {
        if (!s_AllDownloadFailRecords.TryGetValue(url, out var record))
            return false;
        var pause = record.Times <= 2 ? 5 : 30;
        return record.Times >= MostFailures || Now - record.LastTimeSeconds < pause;
    }

    public void AddDownloadFailRecord(string url) =>
        s_AllDownloadFailRecords[url] = (s_AllDownloadFailRecords.GetValueOrDefault(url).Times + 1, Now);

    public void RemoveDownloadFailRecord(string url) => s_AllDownloadFailRecords.Remove(url);
}
