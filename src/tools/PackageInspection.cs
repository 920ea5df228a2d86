/*
 * Checks a package folder in two passes and returns every finding as a line of text; an empty list
 * means that nothing was found. The first pass looks only at file names, and any fault there ends
 * the check, because the second pass loads assets by path without extension. The second pass
 * compiles the scripts, compares the text tables with the app's own, and loads the assets from a
 * bundle packed in memory. That last step swaps static hooks of the log and the templates while it
 * runs, so two checks must not overlap.
 */
using System.Text;
using System.Text.RegularExpressions;
using Corvane.Localization;
using Corvane.UI;
using Corvane.Upgrade;
using Engine;
using KeraLua;

namespace Tools;

/// <summary>Looks through the folder of a package before it is signed, as the game will read it.</summary>
internal static partial class PackageInspection
{
    private const string Script = ".lua";
    private const string Fragments = "fragments/";

    /// <summary>What the app reads beside the kinds that the engine knows.</summary>
    private static readonly string[] Texts = [Script, ".csv", ".txt", ".json", ".htm", ".css", ".mp4"];

    /// <summary>What no game could use, each with file and line.</summary>
    public static List<string> FaultsOf(string folder)
    {
        // Keys are relative paths with forward slashes on every system, since the later checks
        // compare them with paths such as "fragments/". The ordinal sort keeps the order of the
        // faults the same from run to run.
        var files = Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            .ToDictionary(file => Path.GetRelativePath(folder, file).Replace('\\', '/'), File.ReadAllBytes);
        var strange = files.Keys.Where(static file => !IsKnown(Path.GetExtension(file)))
            .Select(static file => $"{file}: the app reads no such files.");
        // Assets are asked for without their extension, so "a/x.png" and "a/x.jpg" would both be
        // "a/x".
        var doubled = files.Keys.GroupBy(static file => Path.ChangeExtension(file, null)).Where(static same => same.Count() > 1)
            .Select(static same => $"{string.Join(" and ", same)}: the app names both \"{same.Key}\".");
        List<string> faults = [.. strange, .. doubled];
        // The spreads run the lazy checks to their end here, scripts and texts before the assets
        // replace the log's sink.
        return faults.Count > 0 ? faults : [.. FaultsOfScripts(files), .. FaultsOfTexts(files), .. FaultsOfAssets(files)];
    }

    private static bool IsKnown(string extension) => Assets.Readers.ContainsKey(extension) || Texts.Contains(extension);

    private static IEnumerable<string> FaultsOfScripts(Dictionary<string, byte[]> files)
    {
        // The leading slash leaves out a script in the folder itself, whose key has no slash. Only
        // the first deeper one is reported, and none when the folder has its own.
        static bool IsTooDeep(string file) => file.EndsWith("/" + PackageMaker.Script, StringComparison.Ordinal);

        if (!files.ContainsKey(PackageMaker.Script) && files.Keys.FirstOrDefault(IsTooDeep) is { } deep)
            yield return $"{deep}: the game runs it only when it stands directly in the folder.";
        // LoadString compiles a script without running it, so this finds errors of syntax only.
        // The "@" makes Lua begin its message with the file's name and line; a failed load leaves
        // that message on top of the stack, where ToString(-1) reads it.
        using var lua = new Lua { Encoding = Encoding.UTF8 };
        foreach (var (file, content) in files)
            if (file.EndsWith(Script, StringComparison.Ordinal)
                && lua.LoadString(Encoding.UTF8.GetString(content), "@" + file) != LuaStatus.OK)
                yield return lua.ToString(-1);
    }

    /// <summary>Code fills in the places {0}, {1}… of a text, and has no more values than the app's own text has places.</summary>
    private static IEnumerable<string> FaultsOfTexts(Dictionary<string, byte[]> files)
    {
        static HashSet<string> Places(string text) => [.. Place().Matches(text).Select(static place => place.Groups[1].Value)];

        foreach (var language in Enum.GetValues<Language>())
        {
            // The app's own texts, as no package files are passed in.
            var known = TextsOf(language, []);
            foreach (var file in PackageMaker.OwnTexts(language, files))
            {
                // A byte order mark would otherwise stand before the first "@" and make a good
                // table look wrong. An empty table passes.
                var table = Encoding.UTF8.GetString(files[file]).TrimStart('\uFEFF');
                if (table.TrimStart() is [not '@', ..])
                {
                    yield return $"{file}:1: this is no text; each begins with its key, such as @Share,Share it.";
                    continue;
                }
                foreach (var (key, text) in LocalizationManager.GetLocalizationConfigByCsv(table))
                {
                    var line = table.AsSpan(0, table.IndexOf(key + ",", StringComparison.Ordinal)).Count('\n') + 1;
                    // Once the whole places are taken out, a brace that is left belongs to a
                    // broken one, as in "{0" or "{}". A text may leave out places of the app's own
                    // but add none: "{0} of {2}" fails against "{0} of {1}". A key that the app
                    // lacks is checked for braces only.
                    if (Place().Replace(text, "").AsSpan().ContainsAny('{', '}'))
                        yield return $"{file}:{line}: {key} has a broken place for a value.";
                    else if (known.TryGetValue(key, out var own) && !Places(text).IsSubsetOf(Places(own)))
                        yield return $"{file}:{line}: {key} has a place that nothing fills in; the app's own text is \"{own}\".";
                }
            }
        }
    }

    /// <summary>Reads each asset out of a bundle, where the package's templates find its own pictures, fragments and texts.</summary>
    private static List<string> FaultsOfAssets(Dictionary<string, byte[]> files)
    {
        var faults = new List<string>();
        // Includes the package's files, so a template may use a text that comes with the package.
        var tables = Enum.GetValues<Language>().ToDictionary(static language => language, language => TextsOf(language, files));
        var keys = new List<string>();
        Template? template = null;
        var usual = Log.Sink;
        // An error that is logged while an asset loads becomes a fault; lines of other levels are
        // dropped.
        Log.Sink = (level, line) => faults.AddRange(level == LogLevel.Error ? [line] : []);
        Templates.Know(typeof(TemplateFinisher).Assembly);
        Templates.Finishing = read =>
        {
            // Runs during Load. The keys of all templates read in one Load add up, while only the
            // last template is kept.
            template = read;
            keys.AddRange(read.KeyedTexts.Select(static text => text.Key));
        };
        try
        {
            var bundle = new AssetBundle(AssetBundle.Pack(files));
            // A fragment is read where a template uses it.
            foreach (var file in files.Keys.Where(static file => !file.StartsWith(Fragments, StringComparison.Ordinal)))
            {
                // Cleared before each Load, so that a file that is no template isn't judged by the
                // one before it.
                keys.Clear();
                template = null;
                bundle.Load(Path.ChangeExtension(file, null));
                if (template is not null)
                    faults.AddRange(MissingIn(template, Path.ChangeExtension(file, null)).Select(name =>
                        $"{file}: there is no element \"{name}\", which the app asks for."));
                foreach (var (language, texts) in tables)
                    faults.AddRange(keys.Distinct().Where(key => !texts.ContainsKey(key))
                        .Select(key => $"{file}: there is no text {key} in {language}."));
            }
        }
        catch (InvalidDataException error)
        {
            // Ends the loop: files after this one stay unchecked, but the faults found so far are
            // kept.
            faults.Add(error.Message);
        }
        finally
        {
            // The hooks are static and outlive this call, so they are set again even when a load
            // throws.
            Log.Sink = usual;
            TemplateFinisher.Register();
        }
        return faults;
    }

    /// <summary>The elements without which the page or row of this path can't open.</summary>
    private static IEnumerable<string> MissingIn(Template template, string path)
    {
        var name = Path.GetFileName(path);
        // Only a template at the very path that PagePaths gives for its name is held against a
        // type; for others nothing counts as missing.
        var type = PagePaths.Find(name) == path ? Array.Find(typeof(PagePaths).Assembly.GetTypes(), type => type.Name == name) : null;
        return type is null ? [] : ElementAttribute.NamesFor(type).Except(template.Named.Select(static element => element.Name));
    }

    private static Dictionary<string, string> TextsOf(Language language, Dictionary<string, byte[]> files) =>
        LocalizationManager.GetLocalizationConfigByCsv(Encoding.UTF8.GetString(PackageMaker.TextsOf(language, files)));

    /// <summary>
    /// Group 1 is the number alone, so "{0}" and "{0:N2}" are the same place. "{0:}" doesn't match
    /// and counts as broken.
    /// </summary>
    [GeneratedRegex(@"\{(\d+)(:[^{}]+)?\}")]
    private static partial Regex Place();
}
