namespace Corvane.Localization;

/// <summary>On a text of an item, which no page translates: it does so itself each time it is shown.</summary>
public class LocalizationKeyExpand : Component
{
    [Stored] public Text? mTargetText;
    [Stored] public string mLocalizationKey = "";

    protected override void OnActivated()
    {
        if (mLocalizationKey.Length > 0 && mTargetText.Alive())
            mTargetText.Value = LocalizationManager.GetLocalizationByKey(mLocalizationKey);
    }
}
