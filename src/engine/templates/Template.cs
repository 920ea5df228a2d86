namespace Engine;

/// <summary>A template as it was read, for those who add something of their own to each before it is used.</summary>
/// <param name="Root">Stands outside the scene; it is cloned to be shown.</param>
/// <param name="IsPage">Whether it is a page, window or widget, whose class translates its texts. All others are items.</param>
/// <param name="Named">The objects with a name of their own, in tree order, the root left out.</param>
/// <param name="KeyedTexts">The texts that stand in the text tables.</param>
public sealed record Template(SceneObject Root, bool IsPage, IReadOnlyList<SceneObject> Named, IReadOnlyList<KeyedText> KeyedTexts);
