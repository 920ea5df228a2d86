namespace Corvane;

/// <summary>
/// Gives a node so many children, made from a template where it has too few. Those it has beyond that are hidden and used again later.
/// </summary>
public static class UIDynamicListHelper
{
    public static void GetMatchUIItems(SceneObject? listPrarent, int expectCount, string prefabPath,
        Action<SceneObject>? onCreateItem = null) =>
        GetMatchUIItems(listPrarent, expectCount, _ => prefabPath, (_, item) =>
        {
            item.Name = Path.GetFileNameWithoutExtension(prefabPath);
            onCreateItem?.Invoke(item);
        });

    /// <summary>The same, and the components of the children that show; a child that lacks its component gets it.</summary>
    public static List<T> Items<T>(this SceneObject parent, int count, string prefabPath) where T : Component, new()
    {
        GetMatchUIItems(parent, count, prefabPath);
        return [.. parent.Children.Take(count).Select(static item => item.GetOrAdd<T>())];
    }

    /// <summary>The same with a template of its own for each new child; the numbers count the new ones, from 0.</summary>
    public static void GetMatchUIItems(SceneObject? listPrarent, int expectCount, Func<int, string> getPrefabPatFuc,
        Action<int, SceneObject>? onCreateItem = null)
    {
        if (!listPrarent.Alive())
        {
            Debug.LogError("GetMatchUIItems Fail,Parent Should Not Be Null");
            return;
        }
        var missing = expectCount - listPrarent.Children.Count;
        for (var index = 0; index < missing; index++)
        {
            var path = getPrefabPatFuc(index);
            if (ResourcesManagerUtility.InstantiateAssetSync(path, listPrarent) is not { } item)
            {
                Debug.LogError("GetMatchUIItems Fail,Prefab Not Exit " + path);
                return;
            }
            item.Rect.Scale = System.Numerics.Vector2.One;
            onCreateItem?.Invoke(index, item);
        }
        for (var index = 0; index < listPrarent.Children.Count; index++)
            listPrarent.Children[index].Active = index < expectCount;
    }
}
