using static Corvane.UIEventUsage;

namespace Qel.Brenlo;

/// <summary>What the app knows of the American football league.</summary>
public sealed class NFLDataMgr() : LeagueDataMgr(
    new(ResponseGetNFLMainInfor, NotifyNFLPlayerList, NotifyNFLPlayerListChange, NotifyNFLOtherPlayerBet,
        ResponseNFLSelectMatch, ResponseNFLBet, ResponseNFLRoundLocalSettlement, ResponseGetNFLHistory),
    seats: 20, seatsSelf: false)
{
    /// <summary>The only one.</summary>
    public static NFLDataMgr Instance { get; } = new();
}
