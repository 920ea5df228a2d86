namespace Qel.Brenlo;

/// <summary>Hands analytics events to the device layer. Nobody waits for them, and a failure never reaches the caller.</summary>
public static class AppsFlyerManager
{
    /// <summary>Sends an event of <see cref="AppsFlyerEventDefine"/>.</summary>
    public static void AppsFlyCommonTrace(string? messagePoint)
    {
        if (!string.IsNullOrEmpty(messagePoint))
            Send("TraceEvent_Common", messagePoint);
        else
            ApplicationManager.LogDebugError("通用埋点错误  埋点信息为null");
    }

    /// <summary>Somebody signed in.</summary>
    public static void Trace_LoginSuccess() => Send("TraceEvent_LoginSuccess");

    /// <summary>A rewarded video is about to play.</summary>
    public static void Trace_WatchAd(int adType, string? adIdentifier) =>
        Send("TraceEvent_WatchRewardAd", adType, adIdentifier ?? "");

    /// <summary>A purchase is paid and confirmed.</summary>
    public static void Trace_RechargeSuccess(double money, string? iapid) =>
        Send("TraceEvent_RechargeSuccess", money, iapid, 2);

    private static void Send(string method, params object?[] arguments)
    {
        try
        {
            UnityActivity.CallJavaClass_AppsFlayer(method, arguments);
        }
        catch (Exception exception)
        {
            Debug.LogError($"{method} was not sent: {exception.Message}");
        }
    }
}
