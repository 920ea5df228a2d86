namespace Server;

/// <summary>When the game rooms close a connection.</summary>
internal sealed record RoomsSettings(int SilenceSeconds, int SignInSeconds, int WaitingFrames);
