using Corvane;

namespace Qel.Brenlo;

/// <summary>Sells coin packs through the phone's store.</summary>
public sealed class AppIAPManager : SingleMono<AppIAPManager>
{
    /// <summary>The phone's store; the program sets it before the app starts.</summary>
    public static IPurchaseStore? Store { get; set; }

    public override bool IsNotDestroyedOnLoad => true;

    public void StartAPPIAPManager() { }
}
