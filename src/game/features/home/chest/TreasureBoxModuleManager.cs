using Corvane;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Requests of the chests.</summary>
public static class TreasureBoxModuleManager
{
    public static string mTreasureBoxServerAddress => HttpProtocolUrls.PreServeTraderHostUrl;

    public static void RequestGetLuckDrawInfo(bool isShowMask) =>
        ServerRequests.Get<ResponseModelOfTreasureBoxResponse>(mTreasureBoxServerAddress, HttpProtocolUrls.GetTreasureBoxLuckDrawInfoUrl,
            static (reply, _) => TreasureBoxDataMgr.SaveLuckDrawInfo(reply?.data), isShowMask);
}
