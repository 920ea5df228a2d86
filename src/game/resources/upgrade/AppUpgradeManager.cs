using System.Collections;

namespace Corvane.Upgrade;

/// <summary>Downloads and installs the resource package that the server names.</summary>
public sealed class AppUpgradeManager : Single<AppUpgradeManager>
{
    public UpgradeStateUsage mUpgradeState { get; private set; } = UpgradeStateUsage.Initialed;

    /// <summary>Steps that get the package at the address and end with the state set.</summary>
    public IEnumerator OnBeginUpgrade(string packageUri)
    {
        mUpgradeState = UpgradeStateUsage.UpgradeFail;
        yield break;
    }

    /// <summary>Steps that try the last package again.</summary>
    public IEnumerator OnReBeginUpgrade()
    {
        mUpgradeState = UpgradeStateUsage.UpgradeFail;
        yield break;
    }

    public void OnUpgradeSuccess() => mUpgradeState = UpgradeStateUsage.UpgradeSuccess;
}
