using System.Collections;

namespace Corvane.Upgrade;

/// <summary>Something that is fetched and installed over several frames, and tells how far it is.</summary>
public interface IUpgradeModule
{
    event Action? OnBeginUpgradeEvent;

    event Action<string, float>? OnUpgradeProcessEvent;

    event Action<string>? OnUpgradeFailEvent;

    event Action? OnUpgradeSuccessEvent;

    event Action? OnReBeginUpgradeEvent;

    /// <summary>The last progress that was told, from 0 to 1.</summary>
    float CurProcess { get; }

    UpgradeStateUsage mUpgradeState { get; }

    /// <summary>Steps that get the package at the address and end with the state set.</summary>
    IEnumerator OnBeginUpgrade(string url);

    void OnUpgradeProcess(string message, float process);

    void OnUpgradeFail(string message);

    void OnUpgradeSuccess();

    /// <summary>Steps that try the last address again.</summary>
    IEnumerator OnReBeginUpgrade();
}
