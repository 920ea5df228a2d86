namespace Corvane;

/// <summary>The phone around the app, called by name.</summary>
public interface IDeviceLayer
{
    /// <summary>Calls a method of a fresh instance of a device class and gives its result, if it has one.</summary>
    object? Call(string className, string method, params object?[] arguments);
}
