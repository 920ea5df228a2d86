using Corvane.Localization;

namespace Corvane.UI;

/// <summary>On the root of every template: its named elements, and the texts that its page translates.</summary>
public class UGUIComponentReference : Component
{
    [Stored] public List<UGUIComponentSerializationInfor> mSerilizeUGUIComponents = [];
    [Stored] public List<LocalizationKeyComponent> mAllLocalizationKeyComponents = [];

    private readonly Dictionary<string, Component> mAllSerilizeUGUIComponentMap = [];

    public IReadOnlyList<LocalizationKeyComponent> AllLocalizationKeyComponents => mAllLocalizationKeyComponents;

    /// <summary>Maps the elements by name, up to the first that is missing or has the name of an earlier one.</summary>
    public bool TryMapUGUIComponent()
    {
        mAllSerilizeUGUIComponentMap.Clear();
        foreach (var infor in mSerilizeUGUIComponents)
        {
            if (infor?.mReferenceComponent is not { } element || !element.Alive())
            {
                Debug.LogError("TryMapUGUIComponent 包含无效的引用  " + Name + "，请去除！");
                return false;
            }
            if (!mAllSerilizeUGUIComponentMap.TryAdd(element.Name, element))
                return false;
        }
        return true;
    }

    /// <summary>The element of this name, if it is a T.</summary>
    public T? GetComponentByName<T>(string objectName) where T : Component =>
        mAllSerilizeUGUIComponentMap.GetValueOrDefault(objectName).OrNull() as T;

    /// <summary>The element of this name, if it is of exactly this class.</summary>
    public Component? GetComponentByName(string objectName, Type type) =>
        mAllSerilizeUGUIComponentMap.GetValueOrDefault(objectName).OrNull() is { } element && element.GetType() == type ? element : null;

    protected override void OnCreated() => TryMapUGUIComponent();

    /// <summary>One element that was prepared when the template was written.</summary>
    public class UGUIComponentSerializationInfor
    {
        [Stored] public Component? mReferenceComponent;
    }
}
