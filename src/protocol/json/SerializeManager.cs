using System.Text.Json;
using System.Text.Json.Nodes;
using Qel.Protocol.Json;

namespace Corvane;

/// <summary>Turns objects into JSON text and back. Nothing here ever raises: what does not convert is absent.</summary>
public static class SerializeManager
{
    private static readonly JsonDocumentOptions S_DocumentOptions = new() { AllowDuplicateProperties = false };

    /// <summary>The engine in use.</summary>
    public static JsonParserEnum S_AppJsonParserEnum { get; set; } = JsonParserEnum.MainJson;

    /// <summary>Takes the texts of failed writes; the app hands in its log.</summary>
    public static Action<string>? OnError { get; set; }

    /// <summary>The value as JSON text: empty for an absent value, absent on failure.</summary>
    public static string? SerializeObject(object? value) => Write(value, S_AppJsonParserEnum);

    public static string? SerializeObject_MainJson(object? value) => Write(value, JsonParserEnum.MainJson);

    /// <summary>The record read from a text, absent when the text is empty or does not fit.</summary>
    public static T? DeserializeObject<T>(string? text) => HasEngine ? DeserializeObject_MainJson<T>(text) : default;

    public static T? DeserializeObject_MainJson<T>(string? text) =>
        Read(text, static json => JsonSerializer.Deserialize<T>(json, ProtocolJson.Options));

    /// <summary>The text as a document, for messages whose form is known only after a look inside.</summary>
    public static JsonNode? DeserializeObject(string? text) => HasEngine ? Read(text, Parse) : null;

    public static object? DeserializeObject(string? text, Type type) =>
        HasEngine ? Read(text, json => JsonSerializer.Deserialize(json, type, ProtocolJson.Options)) : null;

    /// <summary>The record read from a part of a document.</summary>
    public static T? DeserializeObject<T>(JsonNode? node) => Read(node, static part => part.Deserialize<T>(ProtocolJson.Options));

    private static bool HasEngine => S_AppJsonParserEnum == JsonParserEnum.MainJson;

    private static string? Write(object? value, JsonParserEnum engine)
    {
        if (value is null)
            return "";
        try
        {
            if (engine == JsonParserEnum.MainJson)
                return JsonSerializer.Serialize(value, value.GetType(), ProtocolJson.Options);
            OnError?.Invoke("Not Support " + engine);
            throw new NotSupportedException(engine.ToString());
        }
        catch (Exception exception)
        {
            OnError?.Invoke($"序列化失败 {exception}");
            return null;
        }
    }

    private static JsonNode? Parse(string text)
    {
        var document = JsonNode.Parse(text, documentOptions: S_DocumentOptions);

        // A document decodes its texts only when asked: half a character must fail here, not in whoever reads it later.
        _ = document?.ToJsonString();
        return document;
    }

    private static T? Read<TSource, T>(TSource? source, Func<TSource, T?> convert) where TSource : class
    {
        try
        {
            return source is null or "" ? default : convert(source);
        }
        catch (Exception)
        {
            return default;
        }
    }
}
