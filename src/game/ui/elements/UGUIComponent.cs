namespace Corvane.UI;

/// <summary>
/// Finds a page's elements by name: first in the list that its template brings, then by the paths of all names below the root.
/// What is not there is logged.
/// </summary>
public sealed class UGUIComponent : IUIComponent
{
    private bool mIsInitialed;
    private SceneObject? ConnectTransBaseBeReference;
    private UGUIComponentReference? mUGUIComponentReference;
    private string mConnectUIBasePageName = "";

    public Dictionary<string, string> NamePathMapInfor { get; private set; } = [];

    public void InitailedComponentReference(string uiBasePageName, SceneObject? connectPageInstance,
        UGUIComponentReference? uguiComponenentReference)
    {
        mConnectUIBasePageName = uiBasePageName;
        ConnectTransBaseBeReference = connectPageInstance;
        mUGUIComponentReference = uguiComponenentReference;
    }

    public T? GetComponentByName<T>(string objectName) where T : Component => GetComponentByName(objectName, typeof(T)) as T;

    /// <summary>The element of this name, if it is of this class or a derived one.</summary>
    public Component? GetComponentByName(string objectName, Type type)
    {
        if (mUGUIComponentReference.OrNull()?.GetComponentByName<Component>(objectName) is { } prepared && type.IsInstanceOfType(prepared))
            return prepared;
        if (!TryMapNames())
            return null;
        if (NamePathMapInfor.TryGetValue(objectName, out var path))
            return FindComponentByPath(path, type);
        Debug.LogError("没有找到 {0} 上节点 {1} 的路径名称映射", mConnectUIBasePageName, objectName);
        return null;
    }

    /// <summary>The element of this name in exactly this class.</summary>
    public Component? GetComponentByNameType(string objectName, Type type)
    {
        if (mUGUIComponentReference.OrNull()?.GetComponentByName(objectName, type) is { } prepared)
            return prepared;
        return TryMapNames() && NamePathMapInfor.TryGetValue(objectName, out var path) ? FindComponentByPathType(path, type) : null;
    }

    public T? GetComponentByPath<T>(string objectName, string path) where T : Component
    {
        if (!string.IsNullOrEmpty(path))
            return FindComponentByPath<T>(objectName, path);
        Debug.LogError("获取UI界面节点路径映射失败,参数为null");
        return null;
    }

    public T? FindComponentByPath<T>(string objectName, string path) where T : Component => FindComponentByPath(path, typeof(T)) as T;

    public Component? FindComponentByPathType(string path, Type type) => FindGameObjectByName(path)?.GetExactly(type);

    public SceneObject? FindGameObjectByName(string objectPath) => ConnectTransBaseBeReference.OrNull()?.Find(objectPath);

    /// <summary>Shows the texts of the current language.</summary>
    public void TranslateLocalizationComponent()
    {
        if (!mUGUIComponentReference.Alive())
            return;
        foreach (var component in mUGUIComponentReference.AllLocalizationKeyComponents)
            component.OrNull()?.TranslateLocalization();
    }

    public void ReleaseReference(bool isReleaseNamePathMap)
    {
        if (isReleaseNamePathMap)
        {
            NamePathMapInfor = [];
            mIsInitialed = false;
        }
        mUGUIComponentReference = null;
    }

    private Component? FindComponentByPath(string path, Type type)
    {
        var element = FindGameObjectByName(path);
        if (type.IsInstanceOfType(element?.Rect))
            return element!.Rect;
        if (element?.Components.FirstOrDefault(type.IsInstanceOfType) is { } found)
            return found;
        Debug.LogError("获取UI界面节点路径映射失败,指定路径不存在子节点 " + path);
        return null;
    }

    /// <summary>Gets the paths of all names, at the first element that the template's list does not hold.</summary>
    private bool TryMapNames()
    {
        if (!mIsInitialed)
        {
            mIsInitialed = true;
            NamePathMapInfor = ComponentUtility.GetGameObjectNamePathMap(ConnectTransBaseBeReference) ?? [];
        }
        if (NamePathMapInfor.Count > 0)
            return true;
        Debug.LogError("获取UI界面节点路径映射失败");
        return false;
    }
}
