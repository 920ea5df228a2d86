using Qel.Protocol.Http;

namespace Server.Social;

/// <summary>Other apps to try. They are invented: each has two texts, an icon and a place on a web page of this server.</summary>
internal sealed class RecommendFeature(Services services) : Feature
{
    private static readonly string[] Apps = ["kite", "teapot", "comet", "sprout", "lantern"];

    public override void Open(Api api) => api.Get(RequestPaths.GetRecommendUrl, request => Apps.Select((app, index) => new RecommendInfoModel
    {
        id = index + 1,
        title = request.Say($"@Recommend_{app}"),
        description = request.Say($"@Recommend_{app}Text"),
        url = $"{services.Page("apps", request.Language)}#{app}",
        appIcon = services.Url($"apps/{app}.png"),
    }).ToList());
}
