using Corvane;

namespace Qel.Brenlo;

/// <summary>Sells coin packs through the phone's store.</summary>
public sealed class AppIAPManager : SingleMono<AppIAPManager>
{
    public override bool IsNotDestroyedOnLoad => true;

    public void StartAPPIAPManager() { }
}
