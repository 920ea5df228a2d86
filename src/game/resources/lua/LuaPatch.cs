namespace Corvane;

/// <summary>Methods that scripts have replaced. A method that may be replaced asks here first.</summary>
public static class LuaPatch
{
    /// <summary>Runs the script's form of the method, if there is one.</summary>
    public static bool Try(object target, string method, params object?[] arguments) => false;
}
