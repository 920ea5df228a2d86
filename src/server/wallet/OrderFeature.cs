using Qel.Protocol.Http;

namespace Server.Wallet;

/// <summary>Tells an app that has lost an answer what has become of its order.</summary>
internal sealed class OrderFeature(Services services) : Feature
{
    public override void Open(Api api) => api.Post(RequestPaths.GetOrderOutcomeUrl, request =>
        services.Orders.Ask(request.Player, request.Text("number")));
}
