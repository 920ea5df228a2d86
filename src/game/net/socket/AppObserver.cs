using Corvane;

namespace Qel.Brenlo;

/// <summary>Brings what the rooms send to the main thread.</summary>
public sealed class AppObserver : Single<AppObserver>
{
    /// <summary>Asking for the instance is enough.</summary>
    public void InitialedAppObserver() { }
}
