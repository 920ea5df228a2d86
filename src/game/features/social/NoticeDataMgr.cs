using Corvane;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>What waits for the player: the numbers behind the red dots.</summary>
public sealed class NoticeDataMgr : Single<NoticeDataMgr>
{
    public static BadgeModel? mBadgeModel { get; private set; }

    public static bool mIsConTainNewNotice => mBadgeModel is { noticeNum: > 0 };

    public static bool IsShowTaskRed => mBadgeModel is { NewMissionNum: > 0 };

    public void SaveBadgeModel(BadgeModel badge)
    {
        mBadgeModel = badge;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetCommonData, badge);
    }
}
