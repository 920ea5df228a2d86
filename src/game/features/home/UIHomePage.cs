using Engine;

namespace Qel.Brenlo;

/// <summary>The page between the games.</summary>
public static class UIHomePage
{
    /// <summary>After the wait, opens what a tapped notification asked for.</summary>
    public static void DelayDoCheckJump(Wait? instruction) { }
}
