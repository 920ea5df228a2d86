using Qel.Brenlo;

namespace Corvane;

/// <summary>Settings of a deployment. Addresses that it doesn't name are those of the server's own pages.</summary>
public sealed class ApplicationDynamicConfigure
{
    /// <summary>The page that invited friends open; the invite code is appended.</summary>
    public string InviteH5Url { get => field ?? $"{HttpProtocolUrls.PageOf("invite")}?inviteCode="; set; }

    /// <summary>The app's page in the store, which players share and rate.</summary>
    public string StorePageUrl { get => field ?? HttpProtocolUrls.PageOf("app"); set; }

    /// <summary>Added to passwords before their digest is sent. It is no secret, but with another one no password fits any more.</summary>
    public string PasswordSalt = "Brenlo.pwd";

    /// <summary>Whether the one-push-chase header has a vouchers button.</summary>
    public bool SwithOnePushSpecial = true;

    /// <summary>Whether the one-push-chase header has a how-to-play button.</summary>
    public bool SwithOnePushHowToPlay;

    /// <summary>The reward that invitation texts promise, in dollars.</summary>
    public double InviteMoney = 5;

    /// <summary>By what the two advert kits know the app; their test mode has names of its own.</summary>
    public string EngineAdsGameId = "brenlo";
    public string PangleAppName = "Brenlo", PangleAppId = "brenlo";
    public string PangleTestAppId = "test", PangleTestSlotId = "test";

    /// <summary>After so many minutes in the background the app goes back to the login page.</summary>
    public int OutTime_Minute = 30;
}
