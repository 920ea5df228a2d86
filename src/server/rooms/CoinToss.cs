namespace Server;

/// <summary>The smallest betting game, for tests and measuring. Heads always wins, so no player's server opens it.</summary>
/// <param name="seconds">For the bets; the result is shown for a fifth of that.</param>
internal sealed class CoinToss(Services services, int bots = 0, double seconds = 10)
    : BettingRoom(services, GameId.Dice, new BettingSettings([100, 1000], bots, BotSeconds: 1))
{
    public const int Heads = 1;
    public const int Tails = 2;

    protected override IReadOnlyCollection<int> Choices => [Heads, Tails];

    protected override string ChoiceField => "option";

    protected override async Task PlayIssue()
    {
        await TakeBets(seconds);
        await ShowResult(seconds / 5, static choice => choice == Heads ? 1.95m : 0);
    }

    protected override object State(Seat seat) => Fill(new ResponseEntrySicboModel
    {
        optionList =
        [
            .. Choices.Select(choice =>
                new SicboOptionModel { option = choice, amount = Total(choice), myAmount = Total(choice, seat.Uid) }),
        ],
    }, seat);

    protected override object Describe(Bet bet) => bet.ForSicbo();
}
