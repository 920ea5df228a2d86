namespace Corvane;

/// <summary>The phone around the app, called by name. A call that fails throws.</summary>
public interface IDeviceLayer
{
    /// <summary>Calls a method of the phone's activity and gives its result, if it has one.</summary>
    object? Call(string method, params object?[] arguments);

    /// <summary>Calls a method of a fresh instance of a device class and gives its result, if it has one.</summary>
    object? CallClass(string className, string method, params object?[] arguments);

    /// <summary>The result of a method of the activity.</summary>
    T Call<T>(string method, params object?[] arguments) => (T)Call(method, arguments)!;
}
