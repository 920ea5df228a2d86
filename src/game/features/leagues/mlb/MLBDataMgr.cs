using static Corvane.UIEventUsage;

namespace Qel.Brenlo;

/// <summary>What the app knows of the baseball league.</summary>
public sealed class MLBDataMgr() : LeagueDataMgr(
    new(ResponseGetMLBMainInfor, NotifyMLBPlayerList, NotifyMLBPlayerListChange, NotifyMLBOtherPlayerBet,
        ResponseMLBSelectMatch, ResponseMLBBet, ResponseMLBRoundLocalSettlement, ResponseGetMLBHistory),
    seats: 20, seatsSelf: true)
{
    /// <summary>The only one.</summary>
    public static MLBDataMgr Instance { get; } = new();
}
