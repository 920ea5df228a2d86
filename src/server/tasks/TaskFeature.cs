using Qel.Protocol;
using Qel.Protocol.Http;

namespace Server.Tasks;

/// <summary>The player's tasks, and the news that the app gets with them.</summary>
internal sealed class TaskFeature(Services services) : Feature
{
    public override void Open(Api api) => api.Get(RequestPaths.GetMissionUrl, request => services.Fill(request.Player, new NewMissionListResponse()));
}
