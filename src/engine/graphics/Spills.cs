namespace Engine;

/// <summary>
/// Says that the texts on and below this node are meant to be cut or to leave their boxes, as on a reel or in a running line.
/// </summary>
public sealed class Spills : Component;
