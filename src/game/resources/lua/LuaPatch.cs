using System.Reflection;

namespace Corvane;

/// <summary>Methods that scripts have replaced. A method that may be replaced asks here first.</summary>
public static class LuaPatch
{
    private static readonly Dictionary<(string Class, string Method), LuaFunction> s_Replacements = [];
    private static readonly HashSet<(string, string)> s_Running = [];

    /// <summary>
    /// Runs the script's form of a method of an object, or of a class given by its type. False means that the method goes on as it was
    /// built: there is no other form, it has returned false or failed, or it is the one that calls.
    /// </summary>
    public static bool Try(object target, string method, params ReadOnlySpan<object?> arguments)
    {
        if (s_Replacements.Count == 0)
            return false;
        var name = ((target as Type ?? target.GetType()).FullName!, method);
        if (!s_Replacements.TryGetValue(name, out var replacement) || !s_Running.Add(name))
            return false;
        try
        {
            return replacement.CallSafely(target is Type ? [.. arguments] : [target, .. arguments]) is not false;
        }
        finally
        {
            s_Running.Remove(name);
        }
    }

    /// <summary>Takes a script's form of a method in place of an earlier one; without one the method is itself again.</summary>
    internal static bool Replace(string className, string method, LuaFunction? replacement)
    {
        // A name of any other form could lead to another assembly.
        var isPlain = className.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter is '.' or '_');
        if (!isPlain || typeof(LuaPatch).Assembly.GetType(className) is not { } type)
            throw new LuaException($"There is no class {className}.");
        if (!CanBeReplaced(type, method))
            throw new LuaException($"{className}.{method} can't be replaced.");
        s_Replacements.Remove((className, method));
        return replacement is not null && s_Replacements.TryAdd((className, method), replacement);
    }

    internal static void Clear() => s_Replacements.Clear();

    /// <summary>Objects ask by their own class, so nothing would ever ask for a method of an abstract one.</summary>
    private static bool CanBeReplaced(Type type, string method) => (!type.IsAbstract || type.IsSealed)
        && type.GetMember(method, BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static)
            .Any(static member => Attribute.IsDefined(member, typeof(ReplaceableAttribute)));
}
