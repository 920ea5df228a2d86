using System.Numerics;
using System.Reflection;
using Corvane.Localization;
using Corvane.Lua;
using Qel.Brenlo;

namespace Corvane;

/// <summary>
/// All that scripts reach. A member counts only if the class that declares it is named here, so no object leads any further than this
/// list: neither to its type nor to files, processes or native code.
/// </summary>
internal static class LuaClasses
{
    private static readonly string[]? All = null;

    private static readonly Dictionary<Type, string[]?> Named = new()
    {
        [typeof(XluaCshrpBridge)] = All,
        [typeof(UIEventUsage)] = All,
        [typeof(ClickType)] = All,
        [typeof(NameDefine)] = All,
        [typeof(PathDefine)] = All,
        [typeof(SpritePathDefine)] = All,
        [typeof(UIPageManager)] = All,
        [typeof(UIPageHelpUtility)] = All,
        [typeof(UIBasePage)] = All,
        [typeof(UIBaseChangePage)] = All,
        [typeof(UIBasePopWindow)] = All,
        [typeof(UIBaseWidget)] = All,
        [typeof(SceneObject)] = All,
        [typeof(Component)] = All,
        [typeof(LayoutRect)] = All,
        [typeof(Text)] = All,
        [typeof(Image)] = All,
        [typeof(Button)] = All,
        [typeof(EngineObject)] = [nameof(EngineObject.Name)],
        [typeof(Vector2)] = [nameof(Vector2.X), nameof(Vector2.Y), nameof(Vector2.Create)],
        [typeof(LocalizationManager)] = [nameof(LocalizationManager.GetLocalizationByKey)],
        [typeof(ResourcesManagerUtility)] = [nameof(ResourcesManagerUtility.LoadSpriteAssetSync)],
        [typeof(OauthDataMgr)] = [nameof(OauthDataMgr.Uid), nameof(OauthDataMgr.UserConin)],
        [typeof(Debug)] = [nameof(Debug.Log), nameof(Debug.LogError)],
    };

    /// <summary>
    /// The named class with this full name; none when it is a namespace of some. Anything else is misspelled, or not for scripts.
    /// </summary>
    public static object? Find(string name)
    {
        if (Named.Keys.FirstOrDefault(type => type.FullName == name) is { } found)
            return new Class(found);
        if (Named.Keys.Any(type => type.FullName!.StartsWith(name + ".", StringComparison.Ordinal)))
            return null;
        throw new LuaException($"There is no class {name} that scripts may use.");
    }

    /// <summary>Whether a script may be handed an object.</summary>
    public static bool MayHold(object value) => value is Class || Named.Keys.Any(type => type.IsInstanceOfType(value));

    public static bool IsMethod(object target, string name) => Members(target, name).OfType<MethodInfo>().Any();

    public static object? Get(object target, string name) => Members(target, name).FirstOrDefault() switch
    {
        PropertyInfo { GetMethod.IsPublic: true } property => property.GetValue(Instance(target)),
        FieldInfo field => field.GetValue(Instance(target)),
        _ => throw Lacks(name),
    };

    /// <summary>Sets a property; a function that is put into an event joins its handlers.</summary>
    public static object? Set(object target, string name, object? value) => Members(target, name).FirstOrDefault() switch
    {
        PropertyInfo { SetMethod: { IsPublic: true } setter } => Invoke([setter], target, [value], name),
        EventInfo { AddMethod: { } adder } => Invoke([adder], target, [value], name),
        _ => throw Lacks(name),
    };

    /// <summary>Calls a method: that of an object after a colon, that of a class after a dot.</summary>
    public static object? Call(object target, string name, object?[] arguments) =>
        Invoke(Members(target, name).OfType<MethodInfo>(), target, target is Class ? arguments : [.. arguments.Skip(1)], name);

    private static object? Invoke(IEnumerable<MethodInfo> forms, object target, object?[] arguments, string name)
    {
        foreach (var method in forms.Where(static method => !method.IsGenericMethod))
            if (Fit(method.GetParameters(), arguments) is { } fitted)
                return method.Invoke(Instance(target), fitted);
        throw new LuaException($"{name} does not take these arguments.");
    }

    private static object?[]? Fit(ParameterInfo[] parameters, object?[] arguments)
    {
        var fitted = new object?[parameters.Length];
        for (var i = 0; i < fitted.Length; i++)
        {
            var type = parameters[i].ParameterType;
            var given = arguments.ElementAtOrDefault(i);
            if (given is not null)
                fitted[i] = As(type, given);
            else if (parameters[i].HasDefaultValue)
                fitted[i] = Type.Missing;
            else if (type == typeof(object[]))
                fitted[i] = Array.Empty<object>();
            if (fitted[i] is null && (given is not null || type.IsValueType || type == typeof(Type)))
                return null;
        }
        return arguments.Length <= parameters.Length ? fitted : null;
    }

    /// <summary>A script's value as the type that a method wants; none when it is no such thing.</summary>
    private static object? As(Type type, object value) => value switch
    {
        LuaFunction when type == typeof(LuaFunction) => value,
        LuaFunction function when type == typeof(Action) => new Action(() => function.CallSafely()),
        LuaFunction function when type == typeof(Action<UIBasePage>) => new Action<UIBasePage>(page => function.CallSafely(page)),
        long number when type.IsEnum => Enum.ToObject(type, number),
        long or double when type == typeof(int) || type == typeof(float) || type == typeof(double) => Convert.ChangeType(value, type, null),
        _ => type.IsInstanceOfType(value) ? value : null,
    };

    private static IEnumerable<MemberInfo> Members(object target, string name)
    {
        var all = target is Class(var type)
            ? type.GetMembers(BindingFlags.Public | BindingFlags.Static)
            : target.GetType().GetMembers(BindingFlags.Public | BindingFlags.Instance);
        return all.Where(member => member.Name == name && IsNamed(Origin(member), name));
    }

    private static bool IsNamed(Type type, string member) => Named.TryGetValue(type, out var members) && members?.Contains(member) != false;

    /// <summary>The class that has brought a member, whoever has overridden it since.</summary>
    private static Type Origin(MemberInfo member) =>
        ((member as MethodInfo ?? (member as PropertyInfo)?.GetMethod)?.GetBaseDefinition() ?? member).DeclaringType!;

    private static object? Instance(object target) => target is Class ? null : target;

    private static LuaException Lacks(string name) => new($"There is no {name} that scripts may use.");

    /// <summary>Stands for a class in a script, which never holds the type itself.</summary>
    private sealed record Class(Type Type);
}
