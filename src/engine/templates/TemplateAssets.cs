namespace Engine;

/// <summary>The assets that a template names.</summary>
internal static class TemplateAssets
{
    private const string SpriteFolder = "UISprites/";

    /// <summary>A picture by its path below UISprites.</summary>
    public static Sprite Sprite(string path)
    {
        var asset = Assets.Load(path.StartsWith(SpriteFolder, StringComparison.Ordinal) ? path : SpriteFolder + path);
        return asset as Sprite ?? (asset as SceneObject)?.Get<SpriteHolder>()?.Sprite ?? throw new FormatException($"there is no picture \"{SpriteFolder}{path}\"");
    }

    public static EngineObject Load(Type type, string path)
    {
        var asset = Assets.Load(path) ?? throw new FormatException($"there is nothing at \"{path}\"");
        return type.IsInstanceOfType(asset) ? asset : throw new FormatException($"\"{path}\" is a {asset.GetType().Name}, not a {type.Name}");
    }
}
