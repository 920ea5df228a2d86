namespace Qel.Brenlo;

/// <summary>The kit of the Pangle network.</summary>
public interface IPangleKit
{
    /// <summary>What happens while a video plays. The kit tells of it on any thread.</summary>
    enum Playback
    {
        Shown,
        BarClicked,
        Closed,
        Completed,
        Skipped,
        Failed,
        RewardVerified,
    }

    /// <summary>Starts the kit, and tells later whether that worked, with a message.</summary>
    void Initialize(string appId, string appName, Action<bool, string> done);

    void RequestPermissionIfNecessary();

    /// <summary>Loads a video, or tells a code and a message.</summary>
    void LoadRewardVideoAd(Slot slot, Action<IVideo> loaded, Action<int, string> failed);

    /// <summary>A loaded video.</summary>
    interface IVideo : IDisposable
    {
        event Action<Playback>? Played;

        /// <summary>How far the download of the advertised app has come, as a line for the log.</summary>
        event Action<string>? Downloading;

        void Show();
    }

    /// <summary>What kind of video is wanted.</summary>
    sealed record Slot(
        string CodeId, bool SupportsDeepLink, int ImageWidth, int ImageHeight, string UserId, string MediaExtra, bool IsHorizontal);
}
