namespace Corvane;

/// <summary>A script has failed, or has asked for what it may not have.</summary>
public sealed class LuaException(string message) : Exception(message);
