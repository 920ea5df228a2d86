using Qel.Protocol.Rules;

namespace Server.MiniGames;

/// <summary>Draws windows of three rows and three reels, and knows what they win.</summary>
internal sealed class SlotMachine(IReadOnlyList<int> weights, Random random)
{
    /// <summary>Each cell comes by itself; the weights decide how often each symbol does.</summary>
    public List<List<int>> Draw() => [.. Enumerable.Range(0, 3).Select(_ => Enumerable.Range(0, 3).Select(_ => Symbol()).ToList())];

    /// <summary>A window that wins nothing, unless the weights hardly allow one.</summary>
    public List<List<int>> DrawIdle()
    {
        var windows = Enumerable.Range(0, 1000).Select(_ => Draw());
        return windows.FirstOrDefault(static window => Hits(window).Count == 0) ?? Draw();
    }

    /// <summary>What a stake brings with a window. Every line of three equal symbols pays.</summary>
    public static SlotsResultModel Pay(int stake, List<List<int>> window)
    {
        var hits = Hits(window);
        return new()
        {
            coin = stake,
            bonus = (int)hits.Sum(hit => (decimal)SlotRules.Multipliers[hit.itemId - 1] * stake),
            items = window,
            hitInfo = hits,
        };
    }

    private static List<SlotsResultHitModel> Hits(List<List<int>> window)
    {
        var hits = new List<SlotsResultHitModel>();
        for (var line = 0; line < SlotRules.Lines.Count; line++)
        {
            var rows = SlotRules.Lines[line];
            var symbol = window[rows[0]][0];
            if (window[rows[1]][1] == symbol && window[rows[2]][2] == symbol)
                hits.Add(new() { type = line + 1, itemId = symbol, odds = Odds(symbol) });
        }
        return hits;
    }

    /// <summary>The multiplier as records carry it: whole, in tenths.</summary>
    public static int Odds(int symbol) => (int)(SlotRules.Multipliers[symbol - 1] * 10);

    private int Symbol() => random.PickIndex(weights, static weight => weight) + 1;
}
