namespace Corvane;

/// <summary>Colours that several pages share.</summary>
public static class ColorDefine
{
    public static readonly Color SWhiteColor = new(1, 1, 1, 1);

    /// <summary>Makes the shade behind a pop window invisible while it still catches taps.</summary>
    public static readonly Color SWhiteTransparentColor = new(1, 1, 1, 0);
}
