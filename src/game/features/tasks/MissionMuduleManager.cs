using Corvane;
using Corvane.UI;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Requests of the tasks.</summary>
public static class MissionMuduleManager
{
    /// <summary>A share that is reported once the player is back, and whether it may pay.</summary>
    public static bool m_IsShareCallback { get; set; }

    public static bool m_isGetReward { get; set; }

    public static void RequestGetMissioinList(bool isShowMask) =>
        ServerRequests.Get<ResponseModelOfNewMissionListResponse>(HttpProtocolUrls.PreServeTraderHostUrl, HttpProtocolUrls.GetMissionUrl, static (reply, error) =>
        {
            UIPageHelpUtility.PushErrorMessage(error?.message);
            if (reply?.data is not { } list)
                return;
            MissionDataMgr.SavaMission(list);
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetMission, list, true);
        }, isShowMask);

    public static void RequestMissionShare(bool isGetReward) { }

    public static void RequestMissionPraise() { }
}
