using static Corvane.UIEventUsage;

namespace Qel.Brenlo;

/// <summary>What the app knows of the virtual cup.</summary>
public sealed class VirtualCupDataMgr() : LeagueDataMgr(
    new(ResponseGetVirtualCupMainInfor, NotifyVirtualCupPlayerList, NotifyVirtualCupPlayerListChange, NotifyVirtualCupOtherPlayerBet,
        ResponseVirtualCupSelectMatch, ResponseVirtualCupBet, ResponseRoundLocalSettlement, ResponseGetVirtualCupHistory),
    seats: 10, seatsSelf: false)
{
    /// <summary>The only one.</summary>
    public static VirtualCupDataMgr Instance { get; } = new();
}
