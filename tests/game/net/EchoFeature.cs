using Server;

namespace Game.Tests.Net;

/// <summary>Answers with what came: the fields of a GET, the pictures of a POST.</summary>
internal sealed class EchoFeature : Feature
{
    public override void Open(Api api)
    {
        api.Get(RequestPaths.SendLoginCodeUrl,
            static request => new OauthSendResponseModel { code = request.Text("account") + request.Text("captcha") });
        api.Post(RequestPaths.SetUserAvatarUrl,
            static request => new AvatarInfo
            {
                url = $"{request.Text("name")} {string.Join(' ', request.Files.Select(Convert.ToHexString))}",
            });
    }
}
