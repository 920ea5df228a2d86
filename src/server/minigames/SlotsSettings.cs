namespace Server.MiniGames;

/// <summary>The slot machine: the stakes on offer, and how often each symbol comes, from the cheapest to the dearest.</summary>
internal sealed record SlotsSettings(List<int> Stakes, List<int> Weights);
