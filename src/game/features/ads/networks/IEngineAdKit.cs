namespace Qel.Brenlo;

/// <summary>The engine's own advert kit. It tells its listeners on the main thread.</summary>
public interface IEngineAdKit
{
    /// <summary>How a video has ended.</summary>
    enum ShowResult
    {
        Failed = 0,
        Skipped = 1,
        Finished = 2,
    }

    bool IsSupported { get; }

    bool IsInitialized { get; }

    void Initialize(string gameId, bool isTestMode, bool isLoadPerPlacement);

    void AddListener(IListener listener);

    void RemoveListener(IListener listener);

    void Load(string placementId);

    bool IsReady(string placementId);

    void Show(string placementId);

    /// <summary>Hears what becomes of the videos.</summary>
    interface IListener
    {
        void OnReady(string placementId);

        void OnError(string message);

        void OnStart(string placementId);

        void OnFinish(string placementId, ShowResult result);
    }
}
