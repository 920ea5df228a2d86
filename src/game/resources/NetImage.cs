using Engine;

namespace Corvane.UI;

/// <summary>A picture that comes from an address on the net.</summary>
public class NetImage : Image;
