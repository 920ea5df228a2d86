namespace Qel.Brenlo;

/// <summary>The gift that a player reserves today and takes on a later day.</summary>
public static class SubscribeDataMgr
{
    static SubscribeDataMgr() => PlayerEnd.Resets(typeof(SubscribeDataMgr));

    /// <summary>What it is, and whether it is reserved.</summary>
    public static GetSubscribeInfoResponse? m_SubscribeInfoModel { get; private set; }

    /// <summary>The last one that was taken.</summary>
    public static ReceivePrizeResponse? m_ReceivePrizeModel { get; private set; }

    /// <summary>Keeps it and tells the pages.</summary>
    public static void SaveSubscribeInfoModel(GetSubscribeInfoResponse response)
    {
        m_SubscribeInfoModel = response;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseSubscribeInfo, response);
    }

    /// <summary>Keeps it until it is shown.</summary>
    public static void SaveReceiveSubscribePrize(ReceivePrizeResponse response) => m_ReceivePrizeModel = response;
}
