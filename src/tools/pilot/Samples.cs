using Corvane.Localization;
using Engine;

namespace Tools;

/// <summary>Shows templates without the page that would fill them.</summary>
internal static class Samples
{
    public static void Open(Stage stage, string path, SceneObject parent)
    {
        var asset = Assets.Load(path);
        stage.CheckLog(); // the mistakes of a template say more than that there is none
        if (asset is not SceneObject template)
            throw new Fault("There is no template at this path.");
        template.Clone(parent);
        Translate();
        stage.Frame();
    }

    /// <summary>Does what pages do when they open and when the language changes.</summary>
    public static void Translate()
    {
        foreach (var text in Scene.All<LocalizationKeyComponent>())
            text.TranslateLocalization();
    }

    public static void Fill(SceneObject node, string text)
    {
        if (Assets.LoadSprite(text) is { } sprite)
            (node.Below<Image>().FirstOrDefault() ?? throw new Fault("It holds no picture.")).Sprite = sprite;
        else
            (node.Below<Text>().FirstOrDefault() ?? throw new Fault("It holds no text.")).Value = text;
    }
}
