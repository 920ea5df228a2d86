namespace Corvane.Localization;

/// <summary>On a text of a page: the key under which its page translates it.</summary>
public class LocalizationKeyComponent : Component
{
    [Stored] public Text? mTargetText;
    [Stored] public string mConnectLocalizationKey = "";

    /// <summary>Shows the text of the key in the current language.</summary>
    public void TranslateLocalization()
    {
        if (mTargetText.Alive())
            mTargetText.Value = LocalizationManager.GetLocalizationByKey(mConnectLocalizationKey);
    }

    /// <summary>Takes another key. isIgnoreCase changes nothing.</summary>
    public void UpdateConnectLocalizationKey(string localizationKey, bool isIgnoreCase, bool isUpdateText)
    {
        mConnectLocalizationKey = localizationKey;
        if (isUpdateText)
            TranslateLocalization();
    }

    /// <summary>Takes what the text shows as the key.</summary>
    public void UpdateConnectLocalizationKey(bool isIgnoreCase, bool isUpdateText)
    {
        if (mTargetText.Alive())
            UpdateConnectLocalizationKey(mTargetText.Value, isIgnoreCase, isUpdateText);
    }

    protected override void OnCreated() => mTargetText = mTargetText.OrNull() ?? Object.Get<Text>();
}
