namespace Corvane;

/// <summary>A function of a script, which lives as long as the app holds this.</summary>
public sealed class LuaFunction
{
    private readonly LuaEnv mEnv;
    private bool mIsDropped;

    internal LuaFunction(LuaEnv env, int reference)
    {
        mEnv = env;
        Reference = reference;
    }

    ~LuaFunction() => mEnv.Dropped.Enqueue(Reference);

    /// <summary>Its number in the interpreter's registry.</summary>
    internal int Reference { get; }

    /// <summary>Calls it and gives its first result; a <see cref="LuaException"/> when it fails.</summary>
    public object? Call(params object?[] arguments) => mEnv.Call(this, arguments);

    /// <summary>
    /// Calls it; a failure is a line in the log, and then the result is false. One that would not end is never called again.
    /// </summary>
    public object? CallSafely(params object?[] arguments)
    {
        if (mIsDropped)
            return false;
        try
        {
            return Call(arguments);
        }
        catch (LuaException error)
        {
            mIsDropped = error.IsEndless;
            Debug.LogError($"A script has failed: {error.Message}");
            return false;
        }
    }
}
