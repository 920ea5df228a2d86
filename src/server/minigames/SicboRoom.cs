using System.Collections.Concurrent;
using Qel.Protocol.Rules;

namespace Server.MiniGames;

/// <summary>
/// Bets on three dice, one throw an issue. The dice are thrown only when the bets have closed. An option's code is its field plus 1.
/// </summary>
internal sealed class SicboRoom(Services services, SicboSettings settings) : BettingRoom(services, GameId.SicBo, settings.Betting)
{
    private const int Remembered = 20;

    private readonly Random random = services.Random("sicbo");
    private readonly Queue<Throw> throws = [];

    /// <summary>Throws that tests have ordered.</summary>
    public ConcurrentQueue<Throw> Ordered { get; } = [];

    protected override IReadOnlyCollection<int> Choices { get; } = [.. Enumerable.Range(1, SicboRules.Pays.Count)];

    protected override string ChoiceField => "option";

    protected override async Task PlayIssue()
    {
        // The first visitor finds the throws of the simulated players on the board.
        while (throws.Count < Remembered)
            throws.Enqueue(Throw.By(random));
        await TakeBets(settings.BetSeconds, settings.GraceSeconds);

        var dice = Ordered.TryDequeue(out var ordered) ? ordered : Throw.By(random);
        throws.Dequeue();
        throws.Enqueue(dice);
        await ShowResult(settings.ResultSeconds, choice => dice.PaysOn(choice - 1));
    }

    protected override void Check(Player player, int choice)
    {
        int? opposite = (choice - 1) switch
        {
            SicboRules.Odd => SicboRules.Even,
            SicboRules.Even => SicboRules.Odd,
            SicboRules.Small => SicboRules.Big,
            SicboRules.Big => SicboRules.Small,
            _ => null,
        };
        if (opposite is { } field && Total(field + 1, player.Uid) > 0)
            throw new Refusal("@Sicbo_OneSide");
    }

    protected override object State(Seat seat) => Fill(new ResponseEntrySicboModel
    {
        optionList = [.. Choices.Select(choice => new SicboOptionModel
        {
            option = choice,
            odds = (int)SicboRules.Pays[choice - 1],
            amount = Total(choice),
            myAmount = Total(choice, seat.Uid),
        })],
        lastOpenCodes = [.. throws.Select(static dice => $"{dice}")],
        totalPlayerNum = 1, // The list of players holds everybody but its reader.
    }, seat);

    protected override object Describe(Bet bet) => bet.ForSicbo();
}
