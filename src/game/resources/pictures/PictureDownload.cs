using System.Diagnostics.CodeAnalysis;
using Corvane.CacheEx;
using Corvane.NetWorkEx;
using Engine;
using Qel.Brenlo;

namespace Corvane;

/// <summary>
/// Gets pictures by address: from memory, from a cache on the disk, or from the net, and then keeps them there. What is no whole picture
/// is refused and not kept.
/// </summary>
/// <param name="cache">The cache; it is asked for each time, since it may be made anew.</param>
/// <param name="failRecords">With them, addresses that fail have to pause.</param>
/// <param name="isGivenAway">Whether those who ask show what they get without counting it in the registry.</param>
internal sealed class PictureDownload(Func<ICacheManager> cache, DownloadFailRecords? failRecords, bool isGivenAway)
{
    /// <summary>Shorter files are no pictures.</summary>
    private const int MinDownloadSize = 256;

    /// <summary>Longer files are not fetched.</summary>
    private const long MaxDownloadSize = 32 << 20;

    private const int TimeOut = 60;
    private const uint CacheTimeSecond = 86400;

    /// <summary>What some servers send in place of a missing picture is a square of this size.</summary>
    private const int FaultySide = 8;

    private readonly WaitingCallbacks<Action<bool, string, bool, EngineObject?>> mWaiting = new();

    public void Request(string? url, Action<bool, string, bool, EngineObject?>? callback, bool isSprite, bool isForceDownload, bool isAutoCache)
    {
        if (string.IsNullOrEmpty(url))
        {
            callback?.Invoke(false, url ?? "", isSprite, null);
            return;
        }
        var key = MD5Helper.GetStingMD5(url);
        var isFirst = mWaiting.Register(url, callback);
        if (!isForceDownload && IsInCache(key, out var data))
            AnswerFromCache(url, key, data, isSprite);
        else if (failRecords?.IsBlocked(url) == true)
            Answer(url, isSprite, false);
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
        else if (mWaiting.Register(url, (_, uri, _, _) => callback?.Invoke(uri)))
            Fetch(url, key, isSprite: true, isAutoCache: true);
    }

    public bool IsInCache(string key, [NotNullWhen(true)] out byte[]? data)
    {
        data = key.Length == 0 ? null : cache().GetDataFromCache(key);
        return data?.Length > MinDownloadSize;
    }

    /// <summary>The picture that these bytes are; none if they are not a whole one.</summary>
    public static Texture? Decode(byte[] data) => Checked(Texture.Decode(data));

    private static Texture? Checked(Texture? picture)
    {
        if (picture is not { Width: FaultySide, Height: FaultySide })
            return picture;
        picture.Destroy();
        return null;
    }

    private void AnswerFromCache(string url, string key, byte[] data, bool isSprite)
    {
        if (!mWaiting.IsWaitedFor(url))
            return;
        if (!RuntimeNetImageMagr.GetRecordDownloadTextured2D(url, out _, out _))
        {
            if (Decode(data) is not { } picture)
            {
                // So that the next request fetches it again.
                cache().DeleteCache(key);
                Answer(url, isSprite, false);
                return;
            }
            RuntimeNetImageMagr.RecordDownloadTextured2D(picture, url, MD5Helper.GetFileMD5(data), data.Length);
        }
        Answer(url, isSprite, true);
    }

    private void Fetch(string url, string key, bool isSprite, bool isAutoCache) => ContentLength.Ask(url, MaxDownloadSize, length =>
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
            Answer(url, isSprite, false);
            return;
        }
        var data = request.Bytes;
        RuntimeNetImageMagr.RecordDownloadTextured2D(picture, url, MD5Helper.GetFileMD5(data), data.Length);
        failRecords?.RemoveDownloadFailRecord(url);
        if (isAutoCache)
            cache().TryCache(data, key, CacheTimeSecond);
        Answer(url, isSprite, true);
    }

    /// <summary>Tells all who wait. A picture that is there comes out of the registry.</summary>
    private void Answer(string url, bool isSprite, bool isSuccess)
    {
        EngineObject? result = null;
        if (isSuccess && RuntimeNetImageMagr.GetRecordDownloadTextured2D(url, out var texture, out var sprite))
            result = isSprite ? sprite : texture;
        if (isGivenAway && result is not null)
            RuntimeNetImageMagr.GiveAway(url);
        mWaiting.Answer(url, callback => callback(result is not null, url, isSprite, result));
    }
}
