using Engine;

namespace Corvane.Localization;

/// <summary>On a text of a page: the key under which its page translates it.</summary>
public class LocalizationKeyComponent : Component
{
    [Stored] public Text? mTargetText;
    [Stored] public string mConnectLocalizationKey = "";
}
