using static Corvane.UIEventUsage;

namespace Qel.Brenlo;

/// <summary>What the app knows of the basketball league.</summary>
public sealed class NBADataMgr() : LeagueDataMgr(
    new(ResponseGetNBAMainInfor, NotifyNBAPlayerList, NotifyNBAPlayerListChange, NotifyNBAOtherPlayerBet,
        ResponseNBASelectMatch, ResponseNBABet, ResponseNBARoundLocalSettlement, ResponseGetNBAHistory),
    seats: 20, seatsSelf: true)
{
    /// <summary>The only one.</summary>
    public static NBADataMgr Instance { get; } = new();
}
