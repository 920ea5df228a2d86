namespace Qel.Brenlo;

/// <summary>Requests of the subscription.</summary>
public static class SubscribeModuleManager
{
    /// <summary>Asks for the prize of a day; "0" means any subscription.</summary>
    public static void RequestReceivePrize(bool isHome, string subscribeId) { }
}
