namespace Corvane;

public static class GameObject_Ex
{
    /// <summary>Shows or hides an object if it is not so already.</summary>
    public static void SetActive_Ex(this SceneObject target, bool value) => target.Active = value;

    /// <summary>The object's component, added when it is missing; none for no object.</summary>
    public static T? GetAddComponentEx<T>(this SceneObject? target) where T : Component, new() =>
        GetAddComponent<T>(target, "GetAddComponent  Fail,Target GameObject Is Null");

    internal static T? GetAddComponent<T>(SceneObject? target, string failure) where T : Component, new()
    {
        if (target.Alive())
            return target.GetOrAdd<T>();
        Debug.LogError(failure);
        return null;
    }
}
