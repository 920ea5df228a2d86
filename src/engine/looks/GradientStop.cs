namespace Engine;

/// <summary>A colour at a share of the gradient's way.</summary>
public readonly record struct GradientStop(Color Color, float At);
