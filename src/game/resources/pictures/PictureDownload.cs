using System.Diagnostics.CodeAnalysis;
using Corvane.CacheEx;
using Corvane.NetWorkEx;
using Qel.Brenlo;

namespace Corvane;

/// <summary>
/// Gets pictures by address: from memory, from a cache on the disk, or from the net, and then keeps them there. What is no whole picture
/// is refused and not kept.
/// </summary>
/// <param name="failRecords">With them, addresses that fail have to pause.</param>
/// <param name="isGivenAway">Whether those who ask show what they get without counting it in the registry.</param>
internal sealed class PictureDownload<TCache>(DownloadFailRecords<DownloadTextureFailRecord>? failRecords, bool isGivenAway)
    where TCache : TextureCacheManager<TCache>, new()
{
    /// <summary>Shorter files are no pictures.</summary>
    private const int MinDownloadSize = 256;

    private const int TimeOut = 60;
    private const uint CacheTimeSecond = 86400;

    /// <summary>What some servers send in place of a missing picture is a square of this size.</summary>
    private const int FaultySide = 8;

    private readonly WaitingCallbacks<Action<bool, string, bool, EngineObject?>> mWaiting = new();

    private static TCache Cache => Single<TCache>.S_Instance;

    public void Request(string? url, Action<bool, string, bool, EngineObject?>? callback, bool isSprite, bool isForceDownload,
        bool isAutoCache)
    {
        if (string.IsNullOrEmpty(url))
        {
            callback?.Invoke(false, url ?? "", isSprite, null);
            return;
        }
        var key = MD5Helper.GetStingMD5(url);
        var isFirst = RegisterImageDownloadCallback(url, callback);
        if (!isForceDownload && IsInCache(key, out var data))
            OnGetCacheTextureCallback(url, key, data, isSprite);
        else if (failRecords?.IsBlocked(url) == true)
            TriggerDownloadImageCallback(url, isSprite, false);
        else if (isFirst)
            Fetch(url, key, isSprite, isAutoCache);
    }

    /// <summary>Makes sure that the picture is in the cache, and calls back in any case.</summary>
    public void Prepare(string? url, Action<string>? callback)
    {
        if (string.IsNullOrEmpty(url))
            return;
        var key = MD5Helper.GetStingMD5(url);
        if (IsInCache(key, out _))
            callback?.Invoke(url);
        else if (RegisterImageDownloadCallback(url, (_, uri, _, _) => callback?.Invoke(uri)))
            Fetch(url, key, isSprite: true, isAutoCache: true);
    }

    public bool IsInCache(string key, [NotNullWhen(true)] out byte[]? data)
    {
        data = key.Length == 0 ? null : Cache.GetDataFromCache(key);
        return data?.Length > MinDownloadSize;
    }

    /// <summary>The picture from the cache, for the caller alone; none when it isn't there.</summary>
    public Texture? Read(string key) => IsInCache(key, out var data) ? Decode(key, data) : null;

    /// <summary>
    /// The picture that a file of the cache is. One that is none leaves the cache, so that the next request fetches it again.
    /// </summary>
    private static Texture? Decode(string key, byte[] data)
    {
        var picture = Checked(Texture.Decode(data));
        if (picture is null)
            Cache.DeleteCacheTexture(key);
        return picture;
    }

    private static Texture? Checked(Texture? picture)
    {
        if (picture is not { Width: FaultySide, Height: FaultySide })
            return picture;
        picture.Destroy();
        return null;
    }

    /// <summary>True for the first who waits for an address: that one has to fetch it.</summary>
    private bool RegisterImageDownloadCallback(string url, Action<bool, string, bool, EngineObject?>? callback) =>
        mWaiting.Register(url, callback);

    private void OnGetCacheTextureCallback(string url, string key, byte[] data, bool isSprite)
    {
        if (!mWaiting.IsWaitedFor(url))
            return;
        var isThere = RuntimeNetImageMagr.GetRecordDownloadTextured2D(url, out _, out _)
            || RuntimeNetImageMagr.RecordDownloadTextured2D(Decode(key, data), url, MD5Helper.GetFileMD5(data), data.Length) is not null;
        TriggerDownloadImageCallback(url, isSprite, isThere);
    }

    private void Fetch(string url, string key, bool isSprite, bool isAutoCache) => ContentLength.Ask(url, Texture.LongestFile, length =>
    {
        if (length == 0)
        {
            OnDownloadTextureCallback(url, key, null, isSprite, isAutoCache);
            return;
        }
        var task = DownloadManager.GetTextureDataFromUrl(url, (request, isSuccess, _) =>
            OnDownloadTextureCallback(url, key, isSuccess ? request : null, isSprite, isAutoCache), TaskPriorityEnum.Immediately, TimeOut);
        task!.DownloadTaskCallbackData!.ExpectedBytes = length;
    });

    /// <summary>The download has ended, without a request if it failed.</summary>
    private void OnDownloadTextureCallback(string url, string key, WebRequest? request, bool isSprite, bool isAutoCache)
    {
        if (request is null || Checked(request.Picture) is not { } picture)
        {
            failRecords?.AddDownloadFailRecord(url);
            TriggerDownloadImageCallback(url, isSprite, false);
            return;
        }
        var data = request.Bytes;
        RuntimeNetImageMagr.RecordDownloadTextured2D(picture, url, MD5Helper.GetFileMD5(data), data.Length);
        failRecords?.RemoveDownloadFailRecord(url);
        if (isAutoCache)
            Cache.TryCache(data, key, CacheTimeSecond);
        TriggerDownloadImageCallback(url, isSprite, true);
    }

    /// <summary>Tells all who wait. A picture that is there comes out of the registry.</summary>
    private void TriggerDownloadImageCallback(string url, bool isSprite, bool isSuccess)
    {
        EngineObject? result = null;
        if (isSuccess && RuntimeNetImageMagr.GetRecordDownloadTextured2D(url, out var texture, out var sprite))
            result = isSprite ? sprite : texture;
        if (isGivenAway && result is not null)
            RuntimeNetImageMagr.GiveAway(url);
        mWaiting.Answer(url, callback => callback(result is not null, url, isSprite, result));
    }
}
