using System.Numerics;

namespace Qel.Brenlo;

/// <summary>
/// On the area of a video advert: plays its downloaded file as large as the screen allows, and counts the seconds that it shows.
/// </summary>
public sealed class AdvertVideo : Component
{
    private VideoPlayer mVideoPlayer = null!;
    private RawImage mVideoRawImage = null!;
    private Vector2? mVideoSize;

    /// <summary>Seconds that the advert shows, whatever the length of its file.</summary>
    public int Duration { get; private set; }

    /// <summary>Seconds that it has shown; time in the background does not count.</summary>
    public float mCurrentTime { get; private set; }

    public bool IsOver => mCurrentTime >= Duration;

    public int SecondsLeft => Duration - (int)mCurrentTime;

    public bool IsMuted { set => mVideoPlayer.IsMuted = value; }

    /// <summary>Starts without sound, and black until the first picture comes. The footer shows if the advert has one.</summary>
    public void InitialVideo(AdvertResponseModel advert, NetImage footer)
    {
        Duration = advert.showtime;
        mCurrentTime = 0;
        footer.Object.Active = false;
        if (!string.IsNullOrEmpty(advert.adFooter))
            footer.SetSpriteFromUrl(advert.adFooter, (isSuccess, _) => footer.Object.Active = isSuccess);
        var file = string.IsNullOrEmpty(advert.adUrl) ? "" : TempVideoDownloadManager.GetFileSavePath(advert.adUrl).Replace('\\', '/');
        ApplicationManager.LogDebug("视频广告  url={0}  {1}", advert.adUrl, file);
        mVideoRawImage.Color = Color.Black;
        IsMuted = true;
        mVideoPlayer.Play(file);
    }

    protected override void OnCreated()
    {
        mVideoRawImage = Object.GetOrAdd<RawImage>();
        mVideoPlayer = Object.GetOrAdd<VideoPlayer>();
        mVideoPlayer.Started += OnVideoPlayerStart;
    }

    protected override void OnActivated() => Screen.Changed += Fit;

    protected override void OnDeactivated() => Screen.Changed -= Fit;

    protected override void OnFrame() => mCurrentTime += Clock.Delta;

    private void OnVideoPlayerStart(Vector2 size)
    {
        mVideoSize = size;
        mVideoRawImage.Color = Color.White;
        Fit();
    }

    private void Fit()
    {
        if (mVideoSize is not { } size)
            return;
        var view = UIPageManager.GetUIViewSize();
        Rect.AnchorMin = Rect.AnchorMax = new(0.5f);
        Rect.SizeDelta = QelCommon.GetPerfectSizeStrecthBorder(size.Y, size.X, view.Y, view.X);
    }
}
