namespace Corvane;

/// <summary>What this class or field holds belongs to the device, not to a player; see <see cref="PlayerEnd"/>.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field)]
public sealed class OfDeviceAttribute : Attribute;
