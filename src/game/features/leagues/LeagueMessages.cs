using static Corvane.UIEventUsage;

namespace Qel.Brenlo;

/// <summary>The messages of one league on the bus.</summary>
/// <param name="Round">Another round is held, or none.</param>
/// <param name="Players">The whole list of players has come.</param>
/// <param name="PlayersChanged">One has come or gone.</param>
/// <param name="OtherBet">With the bet.</param>
/// <param name="SelectMatch">With the team that was tapped.</param>
/// <param name="Bet">With the player's own bet, or with none and the reason.</param>
/// <param name="Settlement">A card has shown its result.</param>
/// <param name="History">With a page of past champions, or an error.</param>
/// <param name="Champion">
/// From the card of the final: whether the home team has won, and the winner's name and crest. The cup has none.
/// </param>
public sealed record LeagueMessages(
    UIEventUsage Round, UIEventUsage Players, UIEventUsage PlayersChanged, UIEventUsage OtherBet,
    UIEventUsage SelectMatch, UIEventUsage Bet, UIEventUsage Settlement, UIEventUsage History, UIEventUsage Champion = default)
{
    public static readonly LeagueMessages NFL = new(
        ResponseGetNFLMainInfor, NotifyNFLPlayerList, NotifyNFLPlayerListChange, NotifyNFLOtherPlayerBet,
        ResponseNFLSelectMatch, ResponseNFLBet, ResponseNFLRoundLocalSettlement, ResponseGetNFLHistory, ResponsemNFLShowChampionshop);

    public static readonly LeagueMessages NBA = new(
        ResponseGetNBAMainInfor, NotifyNBAPlayerList, NotifyNBAPlayerListChange, NotifyNBAOtherPlayerBet,
        ResponseNBASelectMatch, ResponseNBABet, ResponseNBARoundLocalSettlement, ResponseGetNBAHistory, ResponsemNBAShowChampionshop);

    public static readonly LeagueMessages MLB = new(
        ResponseGetMLBMainInfor, NotifyMLBPlayerList, NotifyMLBPlayerListChange, NotifyMLBOtherPlayerBet,
        ResponseMLBSelectMatch, ResponseMLBBet, ResponseMLBRoundLocalSettlement, ResponseGetMLBHistory, ResponsemMLBShowChampionshop);

    public static readonly LeagueMessages VirtualCup = new(
        ResponseGetVirtualCupMainInfor, NotifyVirtualCupPlayerList, NotifyVirtualCupPlayerListChange, NotifyVirtualCupOtherPlayerBet,
        ResponseVirtualCupSelectMatch, ResponseVirtualCupBet, ResponseRoundLocalSettlement, ResponseGetVirtualCupHistory);
}
