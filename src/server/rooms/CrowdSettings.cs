namespace Server;

/// <summary>The names that simulated players go by.</summary>
internal sealed record CrowdSettings(List<string> Names);
