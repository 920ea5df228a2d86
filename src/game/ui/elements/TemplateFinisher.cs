using Corvane.Localization;

namespace Corvane.UI;

/// <summary>
/// Gives every template what the pages ask of it: the list of its named elements, and a key beside each text of the text tables.
/// </summary>
public static class TemplateFinisher
{
    /// <summary>Lets templates use the app's components; called once at the start.</summary>
    public static void Register()
    {
        Templates.Know(typeof(TemplateFinisher).Assembly);
        Templates.Finishing = Finish;
    }

    private static void Finish(Template template)
    {
        var reference = template.Root.Add<UGUIComponentReference>();
        foreach (var element in template.Named.DistinctBy(static element => element.Name))
            reference.mSerilizeUGUIComponents.Add(new() { mReferenceComponent = Main(element) });
        foreach (var (text, key, file, line) in template.KeyedTexts)
        {
            if (LocalizationManager.KeyMissed is not null && LocalizationManager.Lacks(key))
                Debug.LogError($"{file}, line {line}: there is no text {key}");
            if (template.IsPage)
                reference.mAllLocalizationKeyComponents.Add(AddKey(text, key));
            else
                AddExpand(text, key);
        }
    }

    /// <summary>What pages mostly ask for under the element's name; anything else on it they find by its path.</summary>
    private static Component Main(SceneObject element) =>
        (Component?)element.Get<Button>() ?? (Component?)element.Get<Text>() ?? (Component?)element.Get<Image>() ?? element.Rect;

    private static LocalizationKeyComponent AddKey(Text text, string key)
    {
        var component = text.Object.Add<LocalizationKeyComponent>();
        component.mTargetText = text;
        component.mConnectLocalizationKey = key;
        return component;
    }

    private static void AddExpand(Text text, string key)
    {
        var component = text.Object.Add<LocalizationKeyExpand>();
        component.mTargetText = text;
        component.mLocalizationKey = key;
    }
}
