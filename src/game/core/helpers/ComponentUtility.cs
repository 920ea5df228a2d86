namespace Corvane;

/// <summary>Finds the objects of a tree by name.</summary>
public static class ComponentUtility
{
    private static readonly Dictionary<string, Dictionary<string, string>> mAllGameObjectNamePathMap = [];

    /// <summary>
    /// The path below the object of every name in its tree. It is made once for all objects of the same name; this is a copy.
    /// </summary>
    public static Dictionary<string, string>? GetGameObjectNamePathMap(SceneObject? go)
    {
        if (!go.Alive())
        {
            Debug.LogError("GetGameObjectNamePathMap Fail,parameter is null");
            return null;
        }
        if (!mAllGameObjectNamePathMap.TryGetValue(go.Name, out var paths))
        {
            mAllGameObjectNamePathMap[go.Name] = paths = [];
            foreach (var rect in go.Below<LayoutRect>())
                paths.TryAdd(rect.Name, Transform_Ex.GetTransRelativePathToRoot(rect.Object, go));
        }
        return GetNamePathMap(paths);
    }

    public static Dictionary<string, string> GetNamePathMap(Dictionary<string, string> namePathMap) => new(namePathMap);

    /// <summary>The kept paths for objects of this name.</summary>
    public static Dictionary<string, string>? GetGameObjectPathByName(string gameObjectName) =>
        mAllGameObjectNamePathMap.GetValueOrDefault(gameObjectName);
}
