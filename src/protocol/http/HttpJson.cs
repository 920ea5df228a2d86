using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(HttpErrorResponse))]
[JsonSerializable(typeof(ResponseEmpty))]
[JsonSerializable(typeof(ResponseModelOfObject))]
[JsonSerializable(typeof(ResponseModelOfString))]
partial class HttpJson : JsonSerializerContext;
