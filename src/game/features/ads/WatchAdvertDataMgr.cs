using Corvane;

namespace Qel.Brenlo;

/// <summary>What the next rewarded video is for, and which videos are ready.</summary>
public sealed class WatchAdvertDataMgr : Single<WatchAdvertDataMgr>
{
    public WatchType mCurrentType { get; private set; }
}
