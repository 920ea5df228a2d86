using Qel.Protocol.Http;

namespace Server.Social;

/// <summary>Other apps to try. They are invented: each has two texts, an icon and a place on a web page of this server.</summary>
internal sealed class RecommendFeature(Services services) : Feature
{
    private static readonly string[] Apps = ["kite", "teapot", "comet", "sprout", "lantern"];

    public override void Open(Api api) =>
        api.Get(RequestPaths.GetRecommendUrl, request => Apps.Select((app, index) => Describe(app, index + 1, request)).ToList());

    private RecommendInfoModel Describe(string app, int id, Request request) => new()
    {
        id = id,
        title = request.Say($"@Recommend_{app}"),
        description = request.Say($"@Recommend_{app}Text"),
        url = $"{services.Page("apps", request.Language)}#{app}",
        appIcon = services.Url($"apps/{app}.png"),
    };
}
