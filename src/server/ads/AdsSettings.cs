namespace Server.Ads;

/// <summary>The adverts on show.</summary>
internal sealed record AdsSettings(int QuietSeconds, List<Advert> Adverts);

/// <summary>A picture or video of ours, or a network whose videos the app plays.</summary>
internal sealed record Advert(
    int Id,
    AdvertKind Kind,
    AdvertType Type,
    List<AdvertLocation> Locations,
    int Position = 1,
    string File = "",
    string Title = "",
    string Network = "",
    ClickType Opens = ClickType.None,
    int Interval = 0);

/// <summary>How an advert meets the player; tests force adverts by it.</summary>
internal enum AdvertKind
{
    Network,
    Kit,
    Video,
    Banner,
    Guest,
    StartUp,
    StartUpVideo,
    Alert,
    Anywhere,
}
