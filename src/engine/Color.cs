namespace Engine;

/// <summary>A colour; each part from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1);
