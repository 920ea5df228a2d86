using System.Text.Json.Serialization;
using Qel.Protocol.Sockets;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(SocketRequest))]
internal partial class SocketJson : JsonSerializerContext;
