using Corvane;
using Qel.Protocol;
using Qel.Protocol.Http;

namespace Qel.Brenlo;

/// <summary>Requests of what all features share.</summary>
public static class CommonMuduleManager
{
    /// <summary>Asks for the newest version of the app; in the end ResponseGetAppVertion (5) is raised.</summary>
    public static void RequestGetCommonVersion(int timeout) { }

    public static void RequestGetLoginTips(bool isShowMask) { }

    /// <summary>Tells the server for how many seconds more the app was in use.</summary>
    public static void RequestAccessLog(int second, Action<ResponseEmpty?, HttpErrorResponse?> callback) { }

    public static void RequestReportPushToken(string token) { }
}
