/*
 * Serves the slot machine's configuration and its spins. A spin takes the stake, shows the oldest
 * ordered window or else a random one, pays the win and reports the new balances. The control
 * fills the queue of ordered windows that spins empty.
 */
using System.Collections.Concurrent;
using Qel.Protocol.Http;
using Qel.Protocol.Rules;

namespace Server.MiniGames;

/// <summary>The slot machines. The app dresses one and the same machine in three themes.</summary>
internal sealed class SlotsFeature(Services services) : Feature
{
    private const string Reason = "@Server_Game_Slot";

    private readonly SlotsSettings settings = services.Settings.Get<SlotsSettings>();
    /// <summary>
    /// The settings are fetched again because a field initializer can't read another instance
    /// field.
    /// </summary>
    private readonly SlotMachine machine = new(services.Settings.Get<SlotsSettings>().Weights, services.Random("slots"));
    private readonly ConcurrentQueue<List<List<int>>> ordered = [];

    public override void Open(Api api)
    {
        api.Get(RequestPaths.GetSlotMachineConfigureUrl, _ => new SlotsResponse
        {
            itemList = [.. Enumerable.Range(1, SlotRules.Multipliers.Count).Select(Describe)],
            initItems = machine.DrawIdle(),
            betLevels = settings.Stakes,
        });
        api.Post(RequestPaths.GetSlotMachineAwardUrl, Spin);
        api.Control("spin", "ROW ROW ROW: what the next spin shows, as 123 444 567", Order);
    }

    private static SlotsItemResponse Describe(int symbol) => new() { itemId = symbol, itemLogo = "", odds = SlotMachine.Odds(symbol) };

    private SlotsRequestResponse Spin(Request request)
    {
        var stake = request.Int("coin");
        // Only a stake on offer passes, and it is checked before any coins move.
        if (!settings.Stakes.Contains(stake))
            throw Refusal.Malformed("coin");
        // The stake goes first: if paying throws, no ordered window is used up.
        request.Player.Pay(Amount.Coins(stake), Reason);
        var result = SlotMachine.Pay(stake, ordered.TryDequeue(out var window) ? window : machine.Draw());
        // The bonus is multiplier times stake, summed over the winning lines, and 0 without one.
        request.Player.Receive(Amount.Coins(result.bonus), Reason);
        request.Player.Did(new Played(GameId.Slot, stake));
        request.Player.Did(new Settled(GameId.Slot, stake, result.bonus));
        return new() { result = result, memberInfo = request.Player.Balances() };
    }

    private void Order(string[] rows)
    {
        // Symbols count from 1 and index the multipliers, so 0 is refused here.
        if (rows.Length != 3 || !rows.All(static row => row.Length == 3 && row.All(static symbol => symbol is >= '1' and <= '8')))
            throw new ArgumentException("Say three rows of three symbols from 1 to 8.");
        // 123 444 567 becomes the rows 1 2 3, 4 4 4 and 5 6 7.
        ordered.Enqueue([.. rows.Select(static row => row.Select(static symbol => symbol - '0').ToList())]);
    }
}
