namespace Game.Tests.Defs;

public class AppsFlyerManagerTests : IDisposable, IDeviceLayer
{
    private readonly List<string> mCalls = [];
    private bool mIsBroken;

    public AppsFlyerManagerTests() => UnityActivity.current = this;

    public void Dispose() => UnityActivity.current = null;

    public object? Call(string method, params object?[] arguments) => throw new NotSupportedException(method);

    public object? CallClass(string className, string method, params object?[] arguments)
    {
        Assert.EndsWith(".AppsFlyer.AppFlayerManager", className);
        mCalls.Add($"{method}({string.Join(", ", arguments.Select(static value => $"{value?.GetType().Name}:{value}"))})");
        return mIsBroken ? throw new IOException("The service is gone.") : null;
    }

    [Fact]
    public void Events_reach_the_device_with_typed_arguments()
    {
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Sicbo_ClickHeadCoin);
        AppsFlyerManager.AppsFlyCommonTrace("");
        AppsFlyerManager.AppsFlyCommonTrace(null);
        AppsFlyerManager.Trace_LoginSuccess();
        AppsFlyerManager.Trace_WatchAd(3, null);
        AppsFlyerManager.Trace_RechargeSuccess(5, null);

        Assert.Equal(
            [
                "TraceEvent_Common(String:sic bo_Click_on_coin_balance)",
                "TraceEvent_LoginSuccess()",
                "TraceEvent_WatchRewardAd(Int32:3, String:)",
                "TraceEvent_RechargeSuccess(Double:5, :, Int32:2)",
            ],
            mCalls);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void An_event_without_a_name_is_told_to_the_debug_log_only(bool isDebugLog, int count)
    {
        var lines = new List<string>();
        var before = (Log.Sink, ApplicationManager.mIsDebugLog);
        Log.Sink = (_, line) => lines.Add(line);
        ApplicationManager.mIsDebugLog = isDebugLog;

        AppsFlyerManager.AppsFlyCommonTrace("");

        (Log.Sink, ApplicationManager.mIsDebugLog) = before;
        Assert.Equal(Enumerable.Repeat("通用埋点错误  埋点信息为null", count), lines);
    }

    [Fact]
    public void A_failing_or_missing_device_does_not_disturb_the_caller()
    {
        mIsBroken = true;
        AppsFlyerManager.Trace_LoginSuccess();
        UnityActivity.current = null;
        AppsFlyerManager.Trace_LoginSuccess();

        Assert.Equal(["TraceEvent_LoginSuccess()"], mCalls);
    }
}
