using Corvane;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Requests of the coin packs.</summary>
public sealed class RechargeModuleManager : Single<RechargeModuleManager>
{
    /// <summary>Nothing is on sale yet: whoever asks for an offer is told that it is coming.</summary>
    public static void RequestGetRecharge(string iap, RechargeType rechargeType, bool isShowMask, bool isClick)
    {
        if (rechargeType == RechargeType.Promotion)
            UIHomeRechargeMultiplePopup.ShowRechrgeMultiView([]);
    }
}
