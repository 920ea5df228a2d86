using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Shows a picture advert before the login page.</summary>
public static class UIStartUpAdFullScreenTexturePage
{
    public static void ShowUIAdvertFullScreenTextureAdPage(AdvertResponseModel advert, Action completeCallback) => completeCallback();
}
