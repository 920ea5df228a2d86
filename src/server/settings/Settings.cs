using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Server;

/// <summary>
/// Ports, schedules, odds and prizes. Their defaults stand in the folder beside this file, a file for each feature; settings.jsonc in
/// the data folder changes single ones, and tests do so by name: <c>["rooms:silenceSeconds"] = "5"</c>.
/// </summary>
internal sealed class Settings
{
    private const string File = "settings.jsonc";

    private static readonly JsonDocumentOptions Reading = new()
    {
        CommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        AllowDuplicateProperties = false,
    };

    private static readonly JsonSerializerOptions Records = new(JsonSerializerDefaults.Web)
    {
        Converters = { new JsonStringEnumConverter() },
        RespectRequiredConstructorParameters = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    /// <summary>What earlier versions had as well: a player's own file may still name it.</summary>
    private static readonly (string Section, string Value)[] Former = [("withdraw", "voucherDays")];

    private readonly string ownFile;
    private readonly JsonObject values = [];
    private readonly Dictionary<Type, object> sections = [];

    public Settings(string dataFolder, IReadOnlyDictionary<string, string> changes)
    {
        foreach (var file in typeof(Settings).Assembly.GetManifestResourceNames())
            if (file.StartsWith("defaults/", StringComparison.Ordinal))
                AddDefaults(file);
        ownFile = Path.Combine(dataFolder, File);
        if (System.IO.File.Exists(ownFile))
            Change(values, ReadOwn());
        foreach (var (section, value) in Former)
            (values[section] as JsonObject)?.Remove(value);
        foreach (var (name, value) in changes)
            Change(values, ChangeOf(name, value));
    }

    /// <summary>The section of a record: <c>SlotsSettings</c> reads "slots". A value that is missing or unknown is an error.</summary>
    public T Get<T>() where T : class
    {
        lock (sections)
        {
            if (sections.TryGetValue(typeof(T), out var known))
                return (T)known;
            var section = Read<T>(typeof(T).Name.Replace("Settings", ""));
            sections.Add(typeof(T), section);
            return section;
        }
    }

    private void AddDefaults(string file)
    {
        using var defaults = typeof(Settings).Assembly.GetManifestResourceStream(file)!;
        foreach (var (name, section) in JsonNode.Parse(defaults, documentOptions: Reading)!.AsObject())
            if (!values.TryAdd(name, section?.DeepClone()))
                throw new InvalidDataException($"{file}: another file has the section \"{name}\" already.");
    }

    private JsonObject ReadOwn()
    {
        try
        {
            return JsonNode.Parse(System.IO.File.ReadAllText(ownFile), documentOptions: Reading) as JsonObject ?? throw new JsonException();
        }
        catch (JsonException fault)
        {
            throw WrongAt((int)(fault.LineNumber ?? 0) + 1, fault);
        }
    }

    private T Read<T>(string name) where T : class
    {
        var section = JsonNamingPolicy.CamelCase.ConvertName(name);
        try
        {
            return values[section].Deserialize<T>(Records) ?? throw new JsonException("There is no such section.");
        }
        catch (JsonException fault)
        {
            throw LineOf(section, fault.Path ?? "") is > 0 and var line
                ? WrongAt(line, fault)
                : new InvalidDataException($"Settings of {name}: {fault.Message}", fault);
        }
    }

    /// <summary>Where the player's own file has the value of a path such as "$.packs[0].cents"; 0 when it has none.</summary>
    private int LineOf(string section, string path)
    {
        if (!System.IO.File.Exists(ownFile))
            return 0;
        var lines = System.IO.File.ReadAllLines(ownFile).ToList();
        var start = lines.FindIndex(line => line.Contains($"\"{section}\""));
        var value = path.Split('.')[^1].Split('[')[0];
        return start < 0 ? 0 : Math.Max(start, lines.FindIndex(start, line => line.Contains($"\"{value}\""))) + 1;
    }

    private InvalidDataException WrongAt(int line, Exception fault) =>
        new($"Line {line} of {ownFile} makes no sense. Without this file the usual settings hold.", fault);

    /// <summary>A single value within the sections that its name leads through.</summary>
    private static JsonObject ChangeOf(string name, string value)
    {
        var change = JsonNode.Parse(value);
        foreach (var part in name.Split(':').Reverse())
            change = new JsonObject { [part] = change };
        return change!.AsObject();
    }

    // Sections are changed value by value, lists are replaced whole.
    private static void Change(JsonObject values, JsonObject changes)
    {
        foreach (var (name, change) in changes)
            if (change is JsonObject inner && values[name] is JsonObject section)
                Change(section, inner);
            else
                values[name] = change?.DeepClone();
    }
}
