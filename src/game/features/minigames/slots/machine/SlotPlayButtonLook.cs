namespace Qel.Brenlo;

/// <summary>The button that spins, in one of its states: its picture, and the colour of its texts.</summary>
public sealed record SlotPlayButtonLook(string PicturePath, string Colour);
