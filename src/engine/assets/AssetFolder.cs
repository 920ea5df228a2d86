namespace Engine;

/// <summary>Assets as plain files in one folder.</summary>
public sealed class AssetFolder(string root) : IAssetSource
{
    private static string? found;

    /// <summary>The folder "assets" beside the program, or else the nearest one on the way up from it.</summary>
    public static string Root => found ??= Find();

    /// <inheritdoc/>
    public AssetFile? Open(string path)
    {
        // Servers name pictures too, and no name may lead out of the folder.
        if (Path.IsPathRooted(path) || path.Contains('\0') || path.Split('/', '\\').Contains(".."))
            return null;
        var name = Path.GetFileName(path);
        var folder = Path.Combine(root, Path.GetDirectoryName(path) ?? "");
        if (name.Length == 0 || !Directory.Exists(folder))
            return null;
        var file = Directory.EnumerateFiles(folder, name + ".*")
            .Where(file => Path.GetFileNameWithoutExtension(file) == name)
            .Min(StringComparer.Ordinal);
        return file is null ? null : new AssetFile(file, Path.GetExtension(file), File.ReadAllBytes(file));
    }

    private static string Find()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at is not null; at = at.Parent)
        {
            var folder = Path.Combine(at.FullName, "assets");
            if (Directory.Exists(Path.Combine(folder, "styles")))
                return folder;
        }
        throw new DirectoryNotFoundException($"There is no folder \"assets\" at {AppContext.BaseDirectory} or above");
    }
}
