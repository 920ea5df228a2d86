namespace Server;

/// <summary>What the HTTP servers accept.</summary>
internal sealed record HttpSettings(int ClockSlackMinutes, int LargestBodyMegabytes);
