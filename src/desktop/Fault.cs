namespace Desktop;

/// <summary>What the program or a step of the pilot can't do; the message tells a person why.</summary>
internal sealed class Fault(string message) : Exception(message);
