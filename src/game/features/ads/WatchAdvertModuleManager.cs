using Corvane;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Requests of adverts and of their rewards.</summary>
public sealed class WatchAdvertModuleManager : Single<WatchAdvertModuleManager>
{
    public static void RequestGetAdvert(AdvertLocation location, bool isShowMask) { }

    /// <summary>Asks whether a video plays before the action; the action runs in any case.</summary>
    public static void RequestGetAdvertDraw(AdvertHomeLocation location, Action callback, long adshieldBit) => callback();
}
