using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using Corvane;

namespace Qel.Protocol.Sockets;

/// <summary>What every command to a socket server is wrapped in.</summary>
public class SocketRequest
{
    public string? version { get; set; } // of the app
    public int cmd { get; set; }
    public string? lang { get; set; }
    public long uid { get; set; } // 0 = nobody is signed in
    public string? token { get; set; } // the value without its type

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public string? ssid { get; set; }

    public JsonObject data { get; set; } = [];

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public JsonNode? locations { get; set; }

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public string? uuid { get; set; } // of the device

    /// <summary>The number of what costs or gives something, which its answer carries too; empty for all else.</summary>
    [JsonIgnore]
    public string Order => data["order"] is JsonValue value ? value.ToString() : "";

    /// <summary>The request in a received text, absent when it is none.</summary>
    public static SocketRequest? Read(string text)
    {
        var document = SerializeManager.DeserializeObject(text);
        var request = SerializeManager.DeserializeObject<SocketRequest>(document);

        // The converted copy ignores case like a record, and would raise on first use when it holds both "a" and "A".
        request?.data = document!["data"]?.DeepClone() as JsonObject ?? [];
        request?.locations = document!["locations"]?.DeepClone();
        return request;
    }
}
