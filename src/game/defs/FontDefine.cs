namespace Corvane;

/// <summary>The paths of the fonts: one family in four weights.</summary>
public static class FontDefine
{
    public const string Font_RegularPath = "Fonts/Oswald-REGULAR_0";
    public const string Font_BlodPath = "Fonts/Oswald-BOLD_0";
    public const string Font_DemiBoldPath = "Fonts/Oswald-DemiBold";
    public const string Font_MediumPath = "Fonts/OSWALD-MEDIUM";
}
