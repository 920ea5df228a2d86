namespace Corvane;

/// <summary>How often an address has failed since it last worked.</summary>
internal abstract class DownloadFailRecord
{
    public string mTetureUri = "";
    public int mDownloadFailTimes;
    public int mLastDownloadFailTimeSeconds;

    public static void BeforeRecycleDownloadFailRecord(DownloadFailRecord record)
    {
        record.mTetureUri = "";
        record.mDownloadFailTimes = 0;
        record.mLastDownloadFailTimeSeconds = 0;
    }
}

/// <summary>Pictures and videos have a class each, since a class has only one pool.</summary>
internal sealed class DownloadTextureFailRecord : DownloadFailRecord;

internal sealed class DownloadVideoFailRecord : DownloadFailRecord;
