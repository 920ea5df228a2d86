namespace Server;

/// <summary>Bought or earned a frame for his avatar.</summary>
internal sealed record GotFrame : Deed;
