using System.Numerics;

namespace Engine;

/// <summary>Finds what lies under a point and sends pointer actions.</summary>
public static class Pointer
{
    /// <summary>The objects under the point that take touches, front to back.</summary>
    public static IReadOnlyList<SceneObject> HitAll(Vector2 screen) => throw new NotImplementedException();

    /// <summary>Runs the handlers of exactly this object, not of its parents.</summary>
    public static void Send(SceneObject target, PointerAction action, PointerEvent e) => throw new NotImplementedException();
}
