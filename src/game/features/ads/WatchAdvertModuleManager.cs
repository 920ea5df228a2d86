using Corvane;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Requests of adverts and of their rewards.</summary>
public sealed class WatchAdvertModuleManager : Single<WatchAdvertModuleManager>
{
    public static void RequestGetAdvert(AdvertLocation location, bool isShowMask) { }
}
