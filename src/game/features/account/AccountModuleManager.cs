namespace Qel.Brenlo;

/// <summary>Requests of the account service.</summary>
public static class AccountModuleManager
{
    /// <summary>Sends a picture as the new avatar.</summary>
    public static void RequestSetAvatar(byte[] body) { }

    /// <summary>Puts a frame around the avatar.</summary>
    public static void RequestSetFrames(string itemId) { }

    public static void ReuqestMyWallet() { }

    public static void ReuqestLevelUpNotice() { }

    public static void RequestYesterdayADDividend() { }
}
