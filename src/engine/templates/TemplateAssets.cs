/*
 * Loads the assets that a template names by path, and throws a FormatException for a missing or
 * wrongly typed one, which MemberReader records as a fault at the place of the writing.
 */
namespace Engine;

/// <summary>The assets that a template names.</summary>
internal static class TemplateAssets
{
    private const string SpriteFolder = "UISprites/";

    /// <summary>A picture by its path below UISprites.</summary>
    public static Sprite Sprite(string path)
    {
        // Both "a" and "UISprites/a" lead to "UISprites/a".
        var whole = path.StartsWith(SpriteFolder, StringComparison.Ordinal) ? path : SpriteFolder + path;
        return Assets.LoadSprite(whole) ?? throw new FormatException($"there is no picture \"{whole}\"");
    }

    public static EngineObject Load(Type type, string path)
    {
        var asset = Assets.Load(path) ?? throw new FormatException($"there is nothing at \"{path}\"");
        return type.IsInstanceOfType(asset)
            ? asset
            : throw new FormatException($"\"{path}\" is a {asset.GetType().Name}, not a {type.Name}");
    }
}
