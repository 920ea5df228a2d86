using System.Security.Cryptography;
using System.Text;
using Corvane.Localization;
using Corvane.ResourcesEx;

namespace Corvane.Upgrade;

/// <summary>
/// Makes the resource package that the app reads out of a folder that is laid out like "assets". docs/fixes.md tells how it is used.
/// </summary>
public static class PackageMaker
{
    /// <summary>The script that runs at every start.</summary>
    public const string Script = "fix.lua";

    private const string Bundle = "assets" + ConstDefine.S_AssetBundleExtension;
    private const string Texts = "Localization/texts/";

    /// <summary>Writes the signed archive, for this version of the app and none that is newer.</summary>
    public static void Make(string folder, ECDsa key, string archive)
    {
        var files = Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            .ToDictionary(file => Path.GetRelativePath(folder, file).Replace('\\', '/'), File.ReadAllBytes);

        // There always is a script, since the store would keep that of an earlier package.
        var script = files.Remove(Script, out var written) ? written : [];
        JoinTexts(files);
        var bundle = AssetBundle.Pack(files);
        var names = files.Keys.Select(static file => Path.ChangeExtension(file, null));
        var list = new AssetBundleAssetTotalInfor
        {
            mBundleVersion = Host.Version,
            mConfigBuildTime = Clock.Provider.GetUtcNow().ToUnixTimeSeconds(),
            mTotalSize = bundle.Length,
            mTotalAssetBundleInfor = { [Bundle] = new() { ContainAssetReUri = names.ToDictionary(static name => name) } },
        };
        Write(archive, key, new()
        {
            [Bundle] = bundle,
            [AssetBundleManager.ConfigFileName] = Encoding.UTF8.GetBytes(SerializeManager.SerializeObject(list)!),
            [XluaManager.PrebugFixFileName] = script,
        });
    }

    /// <summary>
    /// All texts of a language as the app reads them with the files of a package. Those of the package stand last, where they win.
    /// </summary>
    public static byte[] TextsOf(Language language, IReadOnlyDictionary<string, byte[]> files)
    {
        var all = new TextTables(AssetFolder.Root).Open(TextTables.PathOf(language))!.Bytes;
        return [.. all, .. OwnTexts(language, files).SelectMany(file => files[file].Prepend((byte)'\n'))];
    }

    /// <summary>Writes an archive with these plain files of the store, scrambled and sealed.</summary>
    internal static void Write(string archive, ECDsa key, Dictionary<string, byte[]> files)
    {
        var scratch = Directory.CreateTempSubdirectory("brenlo-package-");
        try
        {
            var store = scratch.CreateSubdirectory(ConstDefine.S_AssetBundleDirectoryName).FullName;
            foreach (var (name, content) in files)
            {
                File.WriteAllBytes(Path.Combine(store, name), content);
                QuickDataProcessor.Encryption(Path.Combine(store, name));
            }
            File.WriteAllText(Path.Combine(store, PackageSeal.FileName), PackageSeal.Sign(files, key));
            if (!ZIPCompressUtility.Zip([store], archive + ".new"))
                throw new IOException($"{archive} can't be written.");
            File.Move(archive + ".new", archive, overwrite: true);
        }
        finally
        {
            scratch.Delete(true);
        }
    }

    /// <summary>The app loads one table a language, so the texts of a fix come with a copy of all others.</summary>
    private static void JoinTexts(Dictionary<string, byte[]> files)
    {
        foreach (var language in Enum.GetValues<Language>())
        {
            var own = OwnTexts(language, files);
            if (own.Count == 0)
                continue;
            files[TextTables.PathOf(language) + ".txt"] = TextsOf(language, files);
            own.ForEach(file => files.Remove(file));
        }
    }

    /// <summary>The files of a package that hold its texts in a language.</summary>
    public static List<string> OwnTexts(Language language, IReadOnlyDictionary<string, byte[]> files) =>
        [.. files.Keys
            .Where(static file => file.StartsWith(Texts, StringComparison.Ordinal))
            .Where(file => file.EndsWith($".{language}.csv", StringComparison.Ordinal))];
}
