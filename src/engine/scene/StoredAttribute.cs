namespace Engine;

/// <summary>A template may set this member, and a clone copies it; all other state starts fresh in a copy.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class StoredAttribute : Attribute;
