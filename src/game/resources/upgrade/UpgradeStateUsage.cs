namespace Corvane.Upgrade;

/// <summary>How far an upgrade of the resources is.</summary>
public enum UpgradeStateUsage
{
    Initialed = 0,
    Begin = 1,
    Upgrading = 2,
    UpgradeFail = 3,
    UpgradeSuccess = 4,
}
