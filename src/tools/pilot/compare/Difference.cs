namespace Tools;

/// <summary>A page says something else than the same page made anew.</summary>
internal sealed class Difference(string message) : Fault(message);
