/*
 * Passes load and show calls on to Adverts under the Unity network number and turns its callbacks
 * into listener events. The listener list is read when a callback runs, so whoever is listed at
 * that moment hears the event. Placement ids are only echoed back: all placements share one loaded
 * sample.
 */
using Qel.Brenlo;
using Qel.Protocol;

namespace Device;

/// <summary>The engine's advert kit, with the phone's sample as its only video.</summary>
internal sealed class EngineAdKit(Phone phone, Adverts adverts) : IEngineAdKit
{
    private const int Network = (int)AdvertType.Unity;

    private readonly List<IEngineAdKit.IListener> listeners = [];

    public bool IsSupported => true;

    public bool IsInitialized { get; private set; }

    public void Initialize(string gameId, bool isTestMode, bool isLoadPerPlacement) => phone.Later(0, () => IsInitialized = true);

    public void AddListener(IEngineAdKit.IListener listener) => listeners.Add(listener);

    public void RemoveListener(IEngineAdKit.IListener listener) => listeners.Remove(listener);

    public void Load(string placementId) => adverts.Load(Network,
        () => listeners.ForEach(listener => listener.OnReady(placementId)),
        () => listeners.ForEach(static listener => listener.OnError("No fill")));

    /// <summary>
    /// The inner call is true while nothing is loaded, hence the negation. Show uses the load up,
    /// so this is false again until another Load succeeds.
    /// </summary>
    public bool IsReady(string placementId) => !adverts.IsRewardAdInValidate(Network);

    public void Show(string placementId) => adverts.Show(Network,
        () => listeners.ForEach(listener => listener.OnStart(placementId)),
        isEarned =>
        {
            var result = isEarned ? IEngineAdKit.ShowResult.Finished : IEngineAdKit.ShowResult.Skipped;
            listeners.ForEach(listener => listener.OnFinish(placementId, result));
        },
        null);
}
