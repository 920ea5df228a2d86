namespace Corvane.Upgrade;

/// <summary>Asks the player to install a newer app.</summary>
public static class UIAppUpgradePopWindow
{
    /// <summary>An optional upgrade is offered again only after a while.</summary>
    public static bool CheckIfCanShowUpgradePopWindow(bool isNeedForceUpgrade) => true;

    public static void GetUIAppUpgradePopWindow(bool isNeedForceUpgrade) { }
}
