using Corvane;

namespace Device;

/// <summary>The attribution service. Nothing is sent; the phone keeps the last events, and they are among the diagnostic lines.</summary>
public sealed class AppFlayerManager : Plugin
{
    private const int Kept = 1000;

    public void SetUUID(string id) => Keep(nameof(SetUUID));

    public void TraceEvent_RechargeSuccess(double amount, string product, int kind) =>
        Keep(FormattableString.Invariant($"{nameof(TraceEvent_RechargeSuccess)} {amount} {product} {kind}"));

    public void TraceEvent_LoginSuccess() => Keep(nameof(TraceEvent_LoginSuccess));

    public void TraceEvent_WatchRewardAd(int type, string id) => Keep($"{nameof(TraceEvent_WatchRewardAd)} {type} {id}".TrimEnd());

    public void TraceEvent_Common(string name) => Keep($"{nameof(TraceEvent_Common)} {name}");

    private void Keep(string line)
    {
        if (Phone.Events.Count >= Kept)
            Phone.Events.RemoveAt(0);
        Phone.Events.Add(line);
        ApplicationManager.LogDebug("Attribution: " + line);
    }
}
