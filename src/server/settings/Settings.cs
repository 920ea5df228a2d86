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

    private static readonly JsonDocumentOptions Reading = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    private static readonly JsonSerializerOptions Records = new(JsonSerializerDefaults.Web)
    {
        Converters = { new JsonStringEnumConverter() },
        RespectRequiredConstructorParameters = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    private readonly JsonObject values = [];
    private readonly Dictionary<Type, object> sections = [];

    public Settings(string dataFolder, IReadOnlyDictionary<string, string> changes)
    {
        foreach (var file in typeof(Settings).Assembly.GetManifestResourceNames())
            if (file.StartsWith("defaults/", StringComparison.Ordinal))
                AddDefaults(file);
        var own = Path.Combine(dataFolder, File);
        if (System.IO.File.Exists(own))
            Change(values, JsonNode.Parse(System.IO.File.ReadAllText(own), documentOptions: Reading)!.AsObject());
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

    private T Read<T>(string name) where T : class
    {
        try
        {
            return values[JsonNamingPolicy.CamelCase.ConvertName(name)].Deserialize<T>(Records)
                ?? throw new JsonException("There is no such section.");
        }
        catch (JsonException fault)
        {
            throw new InvalidDataException($"Settings of {name}: {fault.Message}", fault);
        }
    }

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
