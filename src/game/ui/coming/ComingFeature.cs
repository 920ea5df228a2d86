using Corvane.Localization;
using Engine;

namespace Corvane.UI;

/// <summary>What a page that is being built is about: the key of its name, and its drawing in UISprites/icons.</summary>
internal readonly record struct ComingFeature(string Title, string Icon)
{
    public const string S_AnyTitle = "@Coming_Any";
    public const string S_AnyIcon = "gamepad";

    public void ShowOn(UIBasePage page)
    {
        page.GetComponentByName<Text>("FeatureName").Value = LocalizationManager.GetLocalizationByKey(Title);
        ResourcesManagerUtility.LoadSpriteAssetSync("UISprites/icons/" + Icon, page.GetComponentByName<Image>("FeatureIcon"));
    }
}
