using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>The one test for life: a destroyed thing in any field counts as none.</summary>
public static class Life
{
    /// <summary>Whether this is there and not destroyed.</summary>
    public static bool Alive([NotNullWhen(true)] this EngineObject? thing) => thing is { IsDestroyed: false };

    /// <summary>The thing, or null once it is destroyed, so that ?. and ?? pass over the dead.</summary>
    public static T? OrNull<T>(this T? thing) where T : EngineObject => thing is { IsDestroyed: false } ? thing : null;
}
