using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Shows a video advert before the login page.</summary>
public static class UIAdvertStartupAdpage
{
    public static void GetCustomerVideo(AdvertResponseModel advert, Action completeCallback) => completeCallback();
}
