using System.Numerics;

namespace Corvane;

/// <summary>Objects as nodes of a tree.</summary>
public static class Transform_Ex
{
    /// <summary>The object's component, added when it is missing; none for no object.</summary>
    public static T? GetAddComponent<T>(this SceneObject? target) where T : Component, new() =>
        GameObject_Ex.GetAddComponent<T>(target, "GetAddComponent  Fail,Target Transform Is Null");

    /// <summary>Its layout rectangle, which every object has.</summary>
    public static LayoutRect? AsRectTransform(this SceneObject? target, bool isAutoAttach = true) => target.OrNull()?.Rect;

    /// <summary>Puts it on its parent's pivot, unscaled and upright.</summary>
    public static void ResetTransProperty(this SceneObject target) => target.ResetTransProperty(Vector2.Zero);

    public static void ResetTransProperty(this SceneObject target, Vector2 transpos) => target.ResetTransProperty(transpos, Vector2.One);

    public static void ResetTransProperty(this SceneObject target, Vector2 transpos, Vector2 localScale) =>
        target.ResetTransProperty(transpos, localScale, 0);

    /// <summary>The angle is the one on the screen, whatever the parents' are.</summary>
    public static void ResetTransProperty(this SceneObject target, Vector2 transpos, Vector2 localScale, float rataion)
    {
        target.Rect.LocalPosition = transpos;
        target.Rect.Scale = localScale;
        for (var at = target.Parent; at is not null; at = at.Parent)
            rataion -= at.Rect.Angle;
        target.Rect.Angle = rataion;
    }

    /// <summary>The names from below the root down to the target; from the scene's top when the root is none of its parents.</summary>
    public static string GetTransRelativePathToRoot(this SceneObject target, SceneObject? root)
    {
        var path = "";
        for (var at = target; at is not null && at != root; at = at.Parent)
            path = path.Length == 0 ? at.Name : $"{at.Name}/{path}";
        return path;
    }

    /// <summary>The children in order; none for no object.</summary>
    public static List<SceneObject>? GetAllDirectChildsTrans(this SceneObject? target, bool includeInactive = true)
    {
        if (target.Alive())
            return [.. target.Children.Where(child => includeInactive || child.Active)];
        Debug.LogError("当前参数为null");
        return null;
    }

    public static List<LayoutRect>? GetAllDirectChildsRectTrans(this SceneObject? target, bool includeInactive = true) =>
        target.GetAllDirectChildsTrans(includeInactive)?.ConvertAll(static child => child.Rect);
}
