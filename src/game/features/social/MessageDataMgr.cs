namespace Qel.Brenlo;

/// <summary>The messages to the player.</summary>
public static class MessageDataMgr
{
    public static bool mIsConTainNewMessage => NoticeDataMgr.mBadgeModel is { messageNum: > 0 };
}
