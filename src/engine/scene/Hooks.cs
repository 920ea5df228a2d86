/*
 * Finds by reflection which hooks a component class overrides and gives them as one set of flags,
 * cached per class.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Which per-frame hooks a component class has of its own; the others are never called.</summary>
[Flags]
internal enum Hooks
{
    None = 0,
    Start = 1,
    FixedStep = 2,
    Frame = 4,
    LateFrame = 8,
    Focus = 16,
    Quit = 32,
}

internal static class HooksOf
{
    private static readonly ConcurrentDictionary<Type, Hooks> Known = new();

    /// <summary>
    /// The names must match the methods of Component: a name that is not found drops its hook
    /// without an error.
    /// </summary>
    private static readonly (string Method, Hooks Hook)[] Methods =
    [
        ("OnStart", Hooks.Start), ("OnFixedStep", Hooks.FixedStep), ("OnFrame", Hooks.Frame),
        ("OnLateFrame", Hooks.LateFrame), ("OnFocus", Hooks.Focus), ("OnQuit", Hooks.Quit),
    ];

    public static Hooks Type(Type type) => Known.GetOrAdd(type, static type =>
    {
        var hooks = Hooks.None;
        foreach (var (method, hook) in Methods)
        {
            var found = type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public);
            // An override inherited from a class between this one and Component counts too. With
            // OnStart and OnFrame overridden the result is 1 + 4 = 5.
            if (found is not null && found.DeclaringType != typeof(Component))
                hooks |= hook;
        }
        return hooks;
    });
}
