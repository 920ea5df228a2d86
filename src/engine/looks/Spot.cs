namespace Engine;

/// <summary>The ellipse over which a round gradient runs, measured from the box's upper-left corner.</summary>
public readonly record struct Spot(Length X, Length Y, Length RadiusX, Length RadiusY);
