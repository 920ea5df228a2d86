namespace Corvane;

/// <summary>Marks a method that scripts may replace. It, or what calls it, asks <see cref="LuaPatch.Try"/> first.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ReplaceableAttribute : Attribute;
