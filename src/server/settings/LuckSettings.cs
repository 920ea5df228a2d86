namespace Server;

/// <summary>With a seed, every run has the same luck.</summary>
internal sealed record LuckSettings(int? Seed);
