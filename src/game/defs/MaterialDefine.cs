namespace Corvane;

/// <summary>The paths of the materials.</summary>
public static class MaterialDefine
{
    /// <summary>Darkens the screen around the spot that a guide points at.</summary>
    public const string SuperHightLightMaterialPath = "Material/SuperHighLightMask";
}
