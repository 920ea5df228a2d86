using System.Text.Json;
using System.Text.Json.Nodes;
using Corvane;
using Qel.Protocol.Json;

namespace Qel.Protocol.Sockets;

/// <summary>An answer or a push of a socket server. The command stands inside its data, beside the fields of the record.</summary>
public readonly record struct SocketReply(int Cmd, string? RetMsg, int RetCode, JsonObject? RetData)
{
    public const int Success = 200;

    /// <summary>Takes a received text apart; what is missing or of another kind is 0 or absent.</summary>
    public static SocketReply Read(string text)
    {
        var reply = SerializeManager.DeserializeObject(text) as JsonObject;
        var data = reply?["retData"] as JsonObject;
        return new(Number(data?["cmd"]), Text(reply?["retMsg"]), Number(reply?["retCode"]), data);
    }

    /// <summary>The text of an answer or push: the record's fields, the command, and the number of the order that it answers.</summary>
    public static string Write(int cmd, object? record = null, int retCode = Success, string retMsg = "", string order = "")
    {
        var data = record is null ? [] : JsonSerializer.SerializeToNode(record, record.GetType(), ProtocolJson.Options)!.AsObject();
        data["cmd"] = cmd;
        if (order.Length > 0)
            data["order"] = order;
        return new JsonObject { ["retCode"] = retCode, ["retMsg"] = retMsg, ["retData"] = data }.ToJsonString(ProtocolJson.Options);
    }

    private static int Number(JsonNode? node) => node is JsonValue value && value.TryGetValue(out int number) ? number : 0;

    private static string? Text(JsonNode? node) => node is JsonValue value && value.TryGetValue(out string? text) ? text : null;
}
