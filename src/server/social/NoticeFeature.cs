using Qel.Protocol;
using Qel.Protocol.Http;

namespace Server.Social;

/// <summary>The red dots, and the wins that a player has not been shown yet. The features that know of them fill them in.</summary>
internal sealed class NoticeFeature(Services services) : Feature
{
    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetNoticeBadgeUrl, request => services.Fill(request.Player, new BadgeModel { praiseUrl = "" }));
        api.Get(RequestPaths.GetNoticeAwardUrl, request => services.Fill(request.Player, new MatchAwards { ball5OpenCode = "", lottoOpenCode = "", pickOpenCode = "" }));
    }
}
