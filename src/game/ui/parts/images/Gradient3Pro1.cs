namespace Corvane.UI;

/// <summary>The same under another name.</summary>
public sealed class Gradient3Pro1 : Gradient3Pro;
