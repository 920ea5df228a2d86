namespace Corvane;

/// <summary>Converters from U to T, each registered for an owner and a type.</summary>
public static class FormatUtility<T, U>
{
    private static readonly Dictionary<object, Dictionary<Type, Func<U, T>?>> s_FormatProcess = [];

    /// <summary>Registers a converter in place of the owner's earlier one for the type.</summary>
    public static void RegisterHandler(object obj, Type type, Func<U, T>? process)
    {
        if (!s_FormatProcess.TryGetValue(obj, out var handlers))
            s_FormatProcess[obj] = handlers = [];
        handlers[type] = process;
    }

    public static void UnRegisterHandler(object obj, Type type)
    {
        if (s_FormatProcess.TryGetValue(obj, out var handlers))
            handlers.Remove(type);
    }

    /// <summary>Forgets an owner with all its converters.</summary>
    public static void UnRegistHandler(object obj) => s_FormatProcess.Remove(obj);

    /// <summary>Converts a value; false when there is no converter.</summary>
    public static bool FormatProcess(object obj, Type type, U data, out T? result)
    {
        result = default;
        if (!s_FormatProcess.TryGetValue(obj, out var handlers))
            Debug.LogError("FormatProcess Fail,Not Register Object={0}  ", obj);
        else if (!handlers.TryGetValue(type, out var process))
            Debug.LogError("FormatProcess Fail,Not Register Object={0} of Type {1} ", obj, type);
        else if (process is null)
            Debug.LogError("FormatProcess Fail,Not Register Object={0} of Type {1} Process is Null", obj, type);
        else
        {
            result = process(data);
            return true;
        }
        return false;
    }
}
