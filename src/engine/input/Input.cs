using System.Numerics;

namespace Engine;

/// <summary>Touches, keys and typed text. The window, tests and the pilot all come in here.</summary>
public static class Input
{
    /// <summary>Whether a touch began in this frame.</summary>
    public static bool PressBegan => throw new NotImplementedException();

    public static IReadOnlyList<Touch> Touches => throw new NotImplementedException();

    /// <summary>The field that is being typed in.</summary>
    public static InputField? Typing { get; internal set; }

    /// <summary>Whether the key went down in this frame and no field took it.</summary>
    public static bool KeyPressed(Key key) => throw new NotImplementedException();

    /// <summary>The pointer goes down at a point of the screen.</summary>
    public static void Press(Vector2 at) => throw new NotImplementedException();

    public static void Move(Vector2 to) => throw new NotImplementedException();

    public static void Release() => throw new NotImplementedException();

    /// <summary>Turns the wheel; up is positive.</summary>
    public static void Turn(Vector2 steps) => throw new NotImplementedException();

    public static void Strike(Key key, KeyModifier modifiers = KeyModifier.None) => throw new NotImplementedException();

    /// <summary>Types a text into the field that is being typed in.</summary>
    public static void Type(string text) => throw new NotImplementedException();

    /// <summary>Shows what an input method composes before it is typed.</summary>
    public static void Compose(string text) => throw new NotImplementedException();

    internal static void Dispatch() { }

    internal static void EndFrame() { }
}
