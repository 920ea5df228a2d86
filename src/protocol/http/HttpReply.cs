using System.Text.Json;
using Qel.Protocol.Json;

namespace Qel.Protocol.Http;

/// <summary>
/// Writes the bodies of HTTP replies. All keys are always there: some callers read the code from the bare text, even of
/// replies whose envelope has none.
/// </summary>
public static class HttpReply
{
    public const int Success = 200;

    /// <summary>The body of an answered request, in UTF-8.</summary>
    public static byte[] Write(object? data, int code = Success, string message = "") => Write(code, message, writer =>
    {
        writer.WritePropertyName("data");
        JsonSerializer.Serialize(writer, data, data?.GetType() ?? typeof(object), ProtocolJson.Options);
    });

    /// <summary>The body of a refused request, sent with another status than 200. The app shows the message as it stands.</summary>
    public static byte[] WriteError(int code, string message) => Write(code, message, writer => writer.WriteString("error", ""));

    private static byte[] Write(int code, string message, Action<Utf8JsonWriter> rest)
    {
        var body = new MemoryStream();
        using (var writer = new Utf8JsonWriter(body, new() { Encoder = ProtocolJson.Options.Encoder }))
        {
            writer.WriteStartObject();
            writer.WriteNumber("code", code);
            writer.WriteString("message", message);
            rest(writer);
            writer.WriteEndObject();
        }
        return body.ToArray();
    }
}
