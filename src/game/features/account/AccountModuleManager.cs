namespace Qel.Brenlo;

/// <summary>Requests of the account service.</summary>
public static class AccountModuleManager
{
    /// <summary>Sends a picture as the new avatar.</summary>
    public static void RequestSetAvatar(byte[] body) { }
}
