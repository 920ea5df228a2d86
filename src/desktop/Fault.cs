namespace Desktop;

/// <summary>What a program can't do; the message tells a person why.</summary>
internal class Fault(string message) : Exception(message);
