namespace Engine;

/// <summary>Loads what the app names by path, without extension and with exact case.</summary>
public static class Assets
{
    private static readonly Dictionary<string, EngineObject> Loaded = [];
    private static readonly Dictionary<string, WeakReference<EngineObject>> Unloaded = [];
    private static readonly HashSet<string> BeingRead = [];

    /// <summary>The bundle from which something is being read: what that names is looked for there first.</summary>
    private static AssetBundle? near;

    /// <summary>Where assets are looked for, in this order; at first only the folder of the program.</summary>
    public static List<IAssetSource> Sources { get; } = [new AssetFolder(AssetFolder.Root)];

    /// <summary>How a file becomes an asset, by its extension; any other is a text asset.</summary>
    public static Dictionary<string, Func<AssetFile, EngineObject?>> Readers { get; } = new(StringComparer.OrdinalIgnoreCase)
    {
        [".svg"] = static file => SpriteFile.ToTemplate(file, SpriteFile.ReadDrawing(file)),
        [".png"] = static file => SpriteFile.ToTemplate(file, SpriteFile.ReadPicture(file)),
        [".jpg"] = static file => SpriteFile.ToTemplate(file, SpriteFile.ReadPicture(file)),
        [".jpeg"] = static file => SpriteFile.ToTemplate(file, SpriteFile.ReadPicture(file)),
        [".sprite"] = static file => SpriteFile.ToTemplate(file, SpriteFile.ReadSprite(file)),
        [".material"] = Material.Read,
        [".xml"] = Templates.Read,
        [".font"] = Font.Read,
        [".score"] = ScoreFile.Read,
    };

    /// <summary>The main thing at the path: a template, text, clip, font, material or sprite. None when there is nothing.</summary>
    public static EngineObject? Load(string path)
    {
        if (near?.Holder(path) is { } bundle)
            return bundle.Load(path);
        if (Loaded.GetValueOrDefault(path).OrNull() is { } known)
            return known;
        if (Unloaded.Remove(path, out var reference) && reference.TryGetTarget(out var still) && still.Alive())
            return Loaded[path] = still;
        return Read(path, null) is { } asset ? Loaded[path] = asset : null;
    }

    /// <summary>The sprite at the path.</summary>
    public static Sprite? LoadSprite(string path) => (Load(path) as SceneObject)?.Get<SpriteHolder>()?.Sprite;

    /// <summary>Loads over the next frames.</summary>
    public static AssetRequest LoadLater(string path) => new(path);

    /// <summary>Forgets the asset, which is read anew when it is next asked for and nothing holds it any more.</summary>
    public static void Unload(EngineObject asset)
    {
        foreach (var (path, loaded) in Loaded)
        {
            if (loaded != asset)
                continue;
            Loaded.Remove(path);
            Unloaded[path] = new WeakReference<EngineObject>(asset);
            return;
        }
    }

    /// <summary>Forgets all assets that nothing else holds; their memory goes with the next collection.</summary>
    public static void UnloadUnused()
    {
        foreach (var (path, asset) in Loaded)
            Unloaded[path] = new WeakReference<EngineObject>(asset);
        Loaded.Clear();
    }

    /// <summary>The bytes at the path from the first source that has it.</summary>
    public static AssetFile? Open(string path)
    {
        if (near?.Holder(path) is { } bundle)
            return bundle.Open(path);
        foreach (var source in Sources)
            if (source.Open(path) is { } file)
                return file;
        return null;
    }

    internal static EngineObject? Read(string path, AssetBundle? from)
    {
        if (!BeingRead.Add(path))
            throw new FormatException($"\"{path}\" stands within itself");
        AssetFile? file = null;
        var outer = near;
        near = from;
        try
        {
            file = Open(path);
            var asset = file is null ? null : Readers.TryGetValue(file.Extension, out var read) ? read(file) : new TextAsset(file.Bytes);
            if (asset is { Name.Length: 0 })
                asset.Name = Path.GetFileName(path);
            return asset;
        }
        catch (Exception error) when (error is FormatException or InvalidDataException or IOException or UnauthorizedAccessException)
        {
            var name = file?.Path ?? path;
            Log.Error(error.Message.StartsWith(name, StringComparison.Ordinal) ? error.Message : $"{name}: {error.Message}");
            return null;
        }
        finally
        {
            BeingRead.Remove(path);
            near = outer;
        }
    }
}
