namespace Corvane;

/// <summary>Sends all requests of the app.</summary>
public sealed class UnityNetworkManager : SingleMono<UnityNetworkManager>
{
    public override bool IsNotDestroyedOnLoad => true;

    public void InitialedUnityNetworkManager() { }
}
