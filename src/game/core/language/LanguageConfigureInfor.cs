namespace Qel.Brenlo;

/// <summary>A language that the player can choose.</summary>
public sealed class LanguageConfigureInfor
{
    /// <summary>The name of the value, such as "en_US".</summary>
    public string mName = "";

    /// <summary>The English name.</summary>
    public string mFullName = "";

    /// <summary>The name in the list.</summary>
    public string mDisplay = "";

    public LanguageType mEnumType;
}
