/*
 * A betting game with a fixed outcome, which lets tests know each result beforehand. PlayIssue
 * runs one issue through the base class, first the bets and then the result, while State and
 * Describe turn its totals and bets into the sic bo models that clients read. Table puts the game
 * into a server.
 */
using Qel.Protocol;

namespace Server.Tests.Rooms;

/// <summary>The smallest betting game: heads or tails, ten seconds to bet, two to look.</summary>
internal sealed class CoinToss(Services services, int bots = 0, double botSeconds = 1)
    : BettingRoom(services, "toss", "toss", new BettingSettings([100, 1000], bots, botSeconds))
{
    public const int Heads = 1;
    public const int Tails = 2;

    protected override IReadOnlyCollection<int> Choices => [Heads, Tails];

    protected override string ChoiceField => "option";

    protected override async Task PlayIssue()
    {
        await TakeBets(10);
        // The factor includes the stake: 100 on heads brings back 195, a gain of 95. Tails gets 0
        // and loses.
        await ShowResult(2, static choice => choice == Heads ? 1.95m : 0);
    }

    /// <summary>
    /// The sides keep the order of Choices, so heads is at index 0. Fill completes the model for
    /// the seat that asked.
    /// </summary>
    protected override object State(Seat seat) => Fill(new ResponseEntrySicboModel
    {
        optionList = [.. Choices.Select(choice => new SicboOptionModel { option = choice, amount = Total(choice), myAmount = Total(choice, seat.Uid) })],
    }, seat);

    protected override object Describe(Bet bet) => new ResponseSicboBetModel
    {
        option = bet.Choice,
        betAmount = bet.Coins,
        betSum = bet.Sum,
        coin = bet.Balance,
        uid = bet.Uid,
        optionAmount = bet.Total,
        betLevel = bet.Level,
    };

    /// <summary>Opens the game at the port of sic bo.</summary>
    internal sealed class Table(Services services, int bots = 0, double botSeconds = 1) : Feature
    {
        public override void Open(Api api) => api.Room(RoomId.SicBo, new CoinToss(services, bots, botSeconds));
    }
}
