using Qel.Protocol;

namespace Server.Ads;

/// <summary>The adverts on show.</summary>
internal sealed record AdsSettings(List<Advert> Adverts);

/// <summary>A picture or video of ours, or a network whose videos the app plays.</summary>
internal sealed record Advert(int Id, AdvertType Type, AdvertLocation Location, int Position, string File = "", string Network = "", ClickType Opens = ClickType.None);
