namespace Desktop;

/// <summary>A step that the pilot can't do; the message says why.</summary>
internal sealed class Fault(string message) : Exception(message);
