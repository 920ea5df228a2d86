using System.Text;
using Corvane.UI;
using Engine;
using KeraLua;

namespace Tools;

/// <summary>Looks through the folder of a package before it is signed, as the game will read it.</summary>
internal static class PackageInspection
{
    private const string Script = ".lua";

    /// <summary>What the app reads beside the kinds that the engine knows.</summary>
    private static readonly string[] Texts = [Script, ".csv", ".txt", ".json", ".htm", ".css", ".mp4"];

    /// <summary>What no game could use, each with file and line.</summary>
    public static List<string> FaultsOf(string folder)
    {
        var files = Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            .ToDictionary(file => Path.GetRelativePath(folder, file).Replace('\\', '/'), File.ReadAllBytes);
        var strange = files.Keys.Where(static file => !IsKnown(Path.GetExtension(file)))
            .Select(static file => $"{file}: the app reads no such files.");
        var doubled = files.Keys.GroupBy(static file => Path.ChangeExtension(file, null)).Where(static same => same.Count() > 1)
            .Select(static same => $"{string.Join(" and ", same)}: the app names both \"{same.Key}\".");
        List<string> faults = [.. strange, .. doubled];
        return faults.Count > 0 ? faults : [.. FaultsOfScripts(files), .. FaultsOfAssets(files)];
    }

    private static bool IsKnown(string extension) => Assets.Readers.ContainsKey(extension) || Texts.Contains(extension);

    private static IEnumerable<string> FaultsOfScripts(Dictionary<string, byte[]> files)
    {
        using var lua = new Lua { Encoding = Encoding.UTF8 };
        foreach (var (file, content) in files)
            if (file.EndsWith(Script, StringComparison.Ordinal)
                && lua.LoadString(Encoding.UTF8.GetString(content), "@" + file) != LuaStatus.OK)
                yield return lua.ToString(-1);
    }

    /// <summary>Reads each asset out of a bundle, where the package's templates find its own pictures and fragments.</summary>
    private static List<string> FaultsOfAssets(Dictionary<string, byte[]> files)
    {
        TemplateFinisher.Register();
        var faults = new List<string>();
        var usual = Log.Sink;
        Log.Sink = (level, line) => faults.AddRange(level == LogLevel.Error ? [line] : []);
        try
        {
            var bundle = new AssetBundle(AssetBundle.Pack(files));
            foreach (var file in files.Keys)
                bundle.Load(Path.ChangeExtension(file, null));
        }
        catch (InvalidDataException error)
        {
            faults.Add(error.Message);
        }
        finally
        {
            Log.Sink = usual;
        }
        return faults;
    }
}
