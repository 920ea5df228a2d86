/*
 * Carries an upgrade through its states and tells listeners of each change. A caller runs
 * OnBeginUpgrade or OnReBeginUpgrade as a coroutine, which yields the subclass's Upgrade;
 * progress, failure and success come back through the OnUpgrade methods. Each of these sets the
 * state before it raises its event, so a listener that reads mUpgradeState finds the new value.
 */
using System.Collections;

namespace Corvane.Upgrade;

/// <summary>The states and events that all upgrades go through.</summary>
public abstract class UpgradeModule<T> : Single<T>, IUpgradeModule where T : UpgradeModule<T>, new()
{
    public event Action? OnBeginUpgradeEvent;

    public event Action<string, float>? OnUpgradeProcessEvent;

    public event Action<string>? OnUpgradeFailEvent;

    public event Action? OnUpgradeSuccessEvent;

    public event Action? OnReBeginUpgradeEvent;

    public float CurProcess { get; private set; }

    public UpgradeStateUsage mUpgradeState { get; private set; } = UpgradeStateUsage.Initialed;

    /// <summary>The address of the last beginning.</summary>
    public string mUpgradeUrl { get; private set; } = "";

    /// <summary>
    /// As an iterator it does nothing until it is first advanced; a bare call changes no state and
    /// raises no event.
    /// </summary>
    public IEnumerator OnBeginUpgrade(string url)
    {
        mUpgradeState = UpgradeStateUsage.Begin;
        mUpgradeUrl = url;
        OnBeginUpgradeEvent?.Invoke();
        yield return Upgrade(isAgain: false);
    }

    /// <summary>
    /// Keeps mUpgradeUrl and CurProcess from the attempt before.
    /// </summary>
    public IEnumerator OnReBeginUpgrade()
    {
        mUpgradeState = UpgradeStateUsage.Begin;
        OnReBeginUpgradeEvent?.Invoke();
        yield return Upgrade(isAgain: true);
    }

    public virtual void OnUpgradeProcess(string message, float process)
    {
        mUpgradeState = UpgradeStateUsage.Upgrading;
        CurProcess = process;
        OnUpgradeProcessEvent?.Invoke(message, process);
    }

    public virtual void OnUpgradeFail(string message)
    {
        mUpgradeState = UpgradeStateUsage.UpgradeFail;
        OnUpgradeFailEvent?.Invoke(message);
    }

    public void OnUpgradeSuccess()
    {
        mUpgradeState = UpgradeStateUsage.UpgradeSuccess;
        // Runs before the event, so listeners hear of success only once Complete has returned.
        Complete();
        OnUpgradeSuccessEvent?.Invoke();
    }

    /// <summary>The steps of one attempt, which end in success or failure.</summary>
    protected abstract IEnumerator Upgrade(bool isAgain);

    /// <summary>Puts to use what has come.</summary>
    protected abstract void Complete();
}
