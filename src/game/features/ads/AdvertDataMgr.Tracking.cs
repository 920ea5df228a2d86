using System.Collections;

namespace Qel.Brenlo;

/// <summary>
/// What players do with adverts goes to the server in two forms: a line of shows and clicks, and a list of items by page.
/// </summary>
public sealed partial class AdvertDataMgr
{
    private const float S_UploadSeconds = 60;
    private const float S_UploadRetrySeconds = 5;

    /// <summary>The line that is yet to be sent, oldest first.</summary>
    private readonly List<AdvertTrackInfor> mAllCacheAdvertInfors = new(5);

    private bool mIsUploadAdvertData;
    private float mLastTickTime;

    private enum AdvertTrackType
    {
        Show = 0,
        CompleteVideo = 1,
        Click = 2,
    }

    /// <summary>The items that are yet to be sent, oldest first.</summary>
    public List<TrackNewRequestItem> mSaveTrackNewRequestData { get; } = [];

    /// <summary>Whose video it is, as the items say it.</summary>
    public static AdvertTrackAdvertType TrackTypeOf(AdvertType type) =>
        type == AdvertType.CustomerVideo ? AdvertTrackAdvertType.Customize : AdvertTrackAdvertType.Third;

    public void RecordAdvertInfor_Show(long id, bool isForceUpload)
    {
        Record(id, AdvertTrackType.Show);
        ApplicationManager.LogDebug(
            "[AD]  RecordAdvertInfor_Show  Add {0}  isForceUpload={1}    Total={2}  ", id, isForceUpload, mAllCacheAdvertInfors.Count);
        if (isForceUpload)
            ForceUploadAdverInfor();
    }

    /// <summary>A video was watched to its end. Some networks tell of its closing first, and that is taken back.</summary>
    public void RecordAdvertInfor_Complete(long id, bool isForceUpload)
    {
        if (IsNewest(id, AdvertTrackType.Click))
            mAllCacheAdvertInfors[^1] = mAllCacheAdvertInfors[^1] with { mAdvertType = AdvertTrackType.CompleteVideo };
        else
            Record(id, AdvertTrackType.CompleteVideo);
        ApplicationManager.LogDebug("[AD]  RecordAdvertInfor_Complete  {0}    Total={1}  ", id, mAllCacheAdvertInfors.Count);
        if (isForceUpload)
            ForceUploadAdverInfor();
    }

    /// <summary>An advert was clicked or closed. False for a video that has just been watched to its end.</summary>
    public bool RecordAdvertInfor_Click(long id)
    {
        if (IsNewest(id, AdvertTrackType.CompleteVideo))
        {
            ApplicationManager.LogDebug("[AD]  RecordAdvertInfor_Click  Replace  {0}   上一个状态是完成的时候收到关闭消息  ", id);
            return false;
        }
        Record(id, AdvertTrackType.Click);
        if (!mIsUploadAdvertData)
            AsyncManager.Invoke(AsyncManager.WaitFor_Null, ForceUploadAdverInfor);
        return true;
    }

    /// <summary>Sends the line now, unless one is on its way.</summary>
    public void ForceUploadAdverInfor()
    {
        var count = mAllCacheAdvertInfors.Count;
        if (mIsUploadAdvertData || count == 0)
            return;
        mIsUploadAdvertData = true;
        WatchAdvertModuleManager.RequstTrackAdvert(string.Join('|', mAllCacheAdvertInfors), isSuccess =>
        {
            mIsUploadAdvertData = false;
            if (isSuccess)
                mAllCacheAdvertInfors.RemoveRange(0, count);
            else
                AsyncManager.Invoke(S_UploadRetrySeconds, ForceUploadAdverInfor);
        });
    }

    /// <summary>Reports what a player did with an advert, or with a button that might have led to one.</summary>
    public void UploadAdverNewInfo(
        int pageCode, int areaCode, int positionCode, int advertId, AdvertTrackActionType actionType, AdvertTrackAdvertType advertType) =>
        SaveUploadAdverNewData(new()
        {
            pageCode = pageCode,
            areaCode = areaCode,
            positionCode = positionCode,
            advertId = advertId,
            triggerTime = DateTime_Ex.UtcNowToTimestamp_Second(),
            actionType = actionType,
            advertType = advertType,
        });

    /// <summary>Steps that send the items every minute.</summary>
    public IEnumerator LoopUploadAdverNew()
    {
        while (true)
        {
            if (mSaveTrackNewRequestData.Count > 0)
                WatchAdvertModuleManager.RequestTrackNewAdvert(SerializeManager.SerializeObject(mSaveTrackNewRequestData));
            yield return AsyncManager.WaitFor_OneMinute;
        }
    }

    private void SaveUploadAdverNewData(TrackNewRequestItem item) => mSaveTrackNewRequestData.Add(item);

    private void Record(long id, AdvertTrackType type) => mAllCacheAdvertInfors.Add(new(id, type, DateTime_Ex.UtcNowToTimestamp_Second()));

    private bool IsNewest(long id, AdvertTrackType type) =>
        mAllCacheAdvertInfors is [.., var newest] && newest.mAdvertID == id && newest.mAdvertType == type;

    private void OnUpdateTick()
    {
        mLastTickTime += Clock.Delta;
        if (mLastTickTime < S_UploadSeconds)
            return;
        mLastTickTime %= S_UploadSeconds;
        ForceUploadAdverInfor();
    }

    private void OnNotifyAppFocusChange(int messageId, bool isFocus)
    {
        if (!isFocus)
            ForceUploadAdverInfor();
    }

    /// <summary>What happened to an advert, and when in UTC seconds.</summary>
    private sealed record AdvertTrackInfor(long mAdvertID, AdvertTrackType mAdvertType, long mTimeSpan)
    {
        public override string ToString() => $"{mAdvertID}:{(int)mAdvertType}:{mTimeSpan}";
    }
}
