namespace Server;

/// <summary>Bought a frame for his avatar, or earned one by videos.</summary>
internal sealed record GotFrame(bool IsBought) : Deed;
