using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>
/// All looks by name, read from the style files. A look is asked for by one text: names parted by blanks, of which later ones win,
/// and behind semicolons single attributes that win over them: "card sheet; corner: 30; light: none".
/// </summary>
public static class Looks
{
    private static readonly Dictionary<string, (string Name, string Value)[]> Named = [];
    private static readonly Dictionary<string, Look> Found = [];
    private static volatile bool isLoaded;

    /// <summary>All names.</summary>
    public static IReadOnlyCollection<string> Names
    {
        get
        {
            LoadOnce();
            return Named.Keys;
        }
    }

    /// <summary>The look; one that can't be read is logged once and draws nothing.</summary>
    public static Look Find(string names)
    {
        if (Found.TryGetValue(names, out var look))
            return look;
        try
        {
            look = Read(names);
        }
        catch (FormatException error)
        {
            Log.Error($"Look \"{names}\": {error.Message}");
            look = new Look();
        }
        return Found[names] = look;
    }

    /// <summary>The look; a <see cref="FormatException"/> says which name or value is wrong.</summary>
    public static Look Read(string names)
    {
        LoadOnce();
        var look = new Look();
        var parts = names.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < parts.Length; i++)
        {
            var colon = parts[i].IndexOf(':');
            if (colon > 0)
                look.Set(parts[i][..colon].Trim(), parts[i][(colon + 1)..]);
            else if (i == 0)
                Apply(look, parts[i]);
            else
                throw new FormatException($"\"{parts[i]}\" is not an attribute with a colon and a value");
        }
        return look;
    }

    /// <summary>Reads all style files of a folder; a <see cref="FormatException"/> names the file and line of the first fault.</summary>
    public static void Load(string folder)
    {
        Named.Clear();
        Found.Clear();
        foreach (var file in Directory.EnumerateFiles(folder, "*.xml").Order(StringComparer.Ordinal))
            Load(File.ReadAllText(file), file);
        isLoaded = true;
    }

    /// <summary>Reads one style file's text.</summary>
    internal static void Load(string text, string file)
    {
        XDocument styles;
        try
        {
            styles = XDocument.Parse(text, LoadOptions.SetLineInfo);
        }
        catch (XmlException error)
        {
            throw new FormatException($"{file}:{error.LineNumber}: {error.Message}", error);
        }
        foreach (var element in styles.Root!.Elements())
        {
            try
            {
                Add(element);
            }
            catch (FormatException error)
            {
                throw new FormatException($"{file}:{((IXmlLineInfo)element).LineNumber}: {error.Message}", error);
            }
        }
    }

    private static void Add(XElement element)
    {
        var name = element.Attribute("name")?.Value ?? "";
        if (element.Name != "look" || name.Length == 0 || name.Any(static letter => char.IsWhiteSpace(letter) || letter is ';' or ':'))
            throw new FormatException("expected <look name=\"…\" …/> with a name of one word");
        var values = new List<(string Name, string Value)>();
        if (element.Attribute("like") is { } like)
            foreach (var other in LookValue.Words(like.Value))
                values.AddRange(Attributes(other));
        values.AddRange(element.Attributes()
            .Where(static at => at.Name != "name" && at.Name != "like")
            .Select(static at => (at.Name.ToString(), at.Value)));

        var trial = new Look();
        foreach (var (attribute, value) in values)
            trial.Set(attribute, value);
        if (!Named.TryAdd(name, [.. values]))
            throw new FormatException($"there are two looks named \"{name}\"");
    }

    private static void Apply(Look look, string names)
    {
        foreach (var name in LookValue.Words(names))
            foreach (var (attribute, value) in Attributes(name))
                look.Set(attribute, value);
    }

    private static (string Name, string Value)[] Attributes(string name) =>
        Named.TryGetValue(name, out var values) ? values : throw new FormatException($"there is no look \"{name}\"");

    /// <summary>Whoever comes first reads them, also on another thread.</summary>
    private static void LoadOnce()
    {
        if (isLoaded)
            return;
        lock (Named)
            if (!isLoaded)
                Load(Path.Combine(AssetFolder.Root, "styles"));
    }
}
