namespace Qel.Brenlo;

/// <summary>Requests of the chests.</summary>
public static class TreasureBoxModuleManager
{
    static TreasureBoxModuleManager() => PlayerEnd.Resets(typeof(TreasureBoxModuleManager));

    public static string mTreasureBoxServerAddress => HttpProtocolUrls.PreServeTraderHostUrl;

    /// <summary>The record of the prize that was last offered for doubling, a chest's or a task's.</summary>
    public static string DoubleTaskID { get; set; } = "";

    public static void RequestGetLuckDrawInfo(bool isShowMask) =>
        ServerRequests.Get<ResponseModelOfTreasureBoxResponse>(RequestPaths.GetTreasureBoxLuckDrawInfoUrl,
            static (reply, _) => TreasureBoxDataMgr.SaveLuckDrawInfo(reply?.data), isShowMask);

    /// <summary>Opens a chest.</summary>
    public static void RequestLuckDraw(int boxType, int boxOpenType) =>
        RequestPrize(RequestPaths.GetTreasureBoxLuckDrawUrl,
            prize => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseOpenTreasureBox, prize, boxType, boxOpenType),
            ("boxType", $"{boxType}"), ("boxOpenType", $"{boxOpenType}"));

    /// <summary>Doubles the prize of an opening; the flag says that it is a free order.</summary>
    public static void RequestGetReceiveDouble(string recordId, bool isFreeDouble) =>
        RequestPrize(RequestPaths.GetTreasureBoxReceiveDoubleUrl,
            prize => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseTreasureBoxRewardDouble, prize, isFreeDouble),
            ("recordNo", recordId));

    private static void RequestPrize(RequestPath path, Action<LuckDrawResponse> announce, params (string, string)[] fields) =>
        ServerRequests.Get<ResponseModelOfLuckDrawResponse>(
            path, (reply, error) => Answers.Take(reply?.data, error, announce), fields);
}
