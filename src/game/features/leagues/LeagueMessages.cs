using Corvane;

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
public sealed record LeagueMessages(UIEventUsage Round, UIEventUsage Players, UIEventUsage PlayersChanged, UIEventUsage OtherBet,
    UIEventUsage SelectMatch, UIEventUsage Bet, UIEventUsage Settlement, UIEventUsage History);
