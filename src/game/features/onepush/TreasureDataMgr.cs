using Corvane;

namespace Qel.Brenlo;

/// <summary>The state of the draws.</summary>
public sealed class TreasureDataMgr : Single<TreasureDataMgr>
{
    /// <summary>Whether the home page leads to the draws.</summary>
    public bool isOpenTreasureEntry { get; set; }

    /// <summary>While the store shows, nobody hears of the great prizes of others.</summary>
    public bool isOpenStorePop { get; set; }
}
