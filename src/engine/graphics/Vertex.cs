using System.Numerics;

namespace Engine;

/// <summary>A corner of a mesh; the texture point is in shares, (0, 0) at the lower left.</summary>
public record struct Vertex(Vector2 Position, Color32 Color, Vector2 Texture);
