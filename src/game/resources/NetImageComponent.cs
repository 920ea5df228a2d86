using Engine;

namespace Corvane.UI;

/// <summary>Shows a picture from an address on the net on the graphic beside it.</summary>
public class NetImageComponent : Component;
