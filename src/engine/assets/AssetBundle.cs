using System.IO.Compression;

namespace Engine;

/// <summary>
/// Assets in one file, as a download brings them: a ZIP archive of what would lie below "assets". What was loaded from it outlives it.
/// </summary>
public sealed class AssetBundle : EngineObject
{
    /// <summary>A small archive can claim to hold more than the memory does.</summary>
    private const long LargestAsset = 64_000_000;

    private readonly Dictionary<string, ZipArchiveEntry> files = [];
    private readonly Dictionary<string, EngineObject?> loaded = [];

    /// <summary>Opens the bytes of a bundle; an <see cref="InvalidDataException"/> when they are none.</summary>
    public AssetBundle(byte[] content)
    {
        foreach (var entry in new ZipArchive(new MemoryStream(content)).Entries)
            files[Path.ChangeExtension(entry.FullName, null)] = entry.Length <= LargestAsset
                ? entry
                : throw new InvalidDataException($"{entry.FullName} is too large.");
    }

    /// <summary>The bundles in which its templates find the pictures and fragments that it lacks itself.</summary>
    public List<AssetBundle> Needs { get; } = [];

    /// <summary>The bytes of a bundle with these files, each by its path with extension.</summary>
    public static byte[] Pack(IEnumerable<KeyValuePair<string, byte[]>> files)
    {
        using var bytes = new MemoryStream();
        using (var archive = new ZipArchive(bytes, ZipArchiveMode.Create))
            foreach (var (path, content) in files)
            {
                using var entry = archive.CreateEntry(path).Open();
                entry.Write(content);
            }
        return bytes.ToArray();
    }

    /// <summary>The asset at a path without extension; none when the bundle lacks it or is closed.</summary>
    public EngineObject? Load(string path)
    {
        if (!files.ContainsKey(path))
            return null;
        if (loaded.GetValueOrDefault(path).OrNull() is not { } asset)
            return loaded[path] = Assets.Read(path, this);
        return asset;
    }

    /// <summary>Closes it, with or without what was loaded from it.</summary>
    public void Unload(bool isUnloadAllLoadedObjects)
    {
        if (isUnloadAllLoadedObjects)
            foreach (var asset in loaded.Values)
                asset.OrNull()?.DestroyNow();
        loaded.Clear();
        files.Clear();
        DestroyNow();
    }

    /// <summary>This one or one that it needs, whichever has the path.</summary>
    internal AssetBundle? Holder(string path) => Needs.Prepend(this).FirstOrDefault(bundle => bundle.files.ContainsKey(path));

    internal AssetFile Open(string path)
    {
        var entry = files[path];
        var bytes = new byte[entry.Length];
        using var stream = entry.Open();
        stream.ReadExactly(bytes);
        return new(entry.FullName, Path.GetExtension(entry.FullName), bytes);
    }
}
