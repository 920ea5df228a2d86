using Corvane;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Requests of the coin packs.</summary>
public sealed class RechargeModuleManager : Single<RechargeModuleManager>
{
    public static void RequestGetRecharge(string iap, RechargeType rechargeType, bool isShowMask, bool isClick) { }
}
