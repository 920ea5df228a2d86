namespace Engine.Synth;

/// <summary>One note of an instrument; times are in seconds.</summary>
internal readonly record struct Note(Patch Patch, float Start, float Length, float Pitch, float Strength);
